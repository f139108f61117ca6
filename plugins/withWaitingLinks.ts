import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type ConfigPlugin, IOSConfig, withXcodeProject } from 'expo/config-plugins';

/**
 * iOS hands over the link that starts the app only after the launch, so the link service's kit waits until we listen. Can go
 * once it does so without being told.
 */
const withWaitingLinks: ConfigPlugin = (config) =>
  withXcodeProject(config, (file) => {
    const { platformProjectRoot, projectName: groupName = '' } = file.modRequest;
    const filepath = join(groupName, 'branch.json');
    writeFileSync(join(platformProjectRoot, filepath), JSON.stringify({ deferInitForPluginRuntime: true }));
    const { addResourceFileToGroup } = IOSConfig.XcodeUtils;
    file.modResults = addResourceFileToGroup({ filepath, groupName, isBuildFile: true, project: file.modResults });
    return file;
  });

export default withWaitingLinks;
