import ExpoModulesCore
import Vision

public class CardTextModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CardText")

    AsyncFunction("readText") { (picture: URL) -> [String] in
      let request = VNRecognizeTextRequest()
      request.usesLanguageCorrection = false
      try VNImageRequestHandler(url: picture).perform([request])
      return request.results?.compactMap { $0.topCandidates(1).first?.string } ?? []
    }
  }
}
