package au.com.zerik.phone

import android.net.Uri
import com.google.mlkit.vision.common.InputImage
import com.google.mlkit.vision.text.TextRecognition
import com.google.mlkit.vision.text.latin.TextRecognizerOptions
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class CardTextModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CardText")

    AsyncFunction("readText") { uri: Uri, promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      TextRecognition.getClient(TextRecognizerOptions.DEFAULT_OPTIONS)
        .process(InputImage.fromFilePath(context, uri))
        .addOnSuccessListener { text -> promise.resolve(text.textBlocks.flatMap { it.lines }.map { it.text }) }
        .addOnFailureListener { error -> promise.reject("ERR_CARD_TEXT", error.message, error) }
    }
  }
}
