namespace Corvanta.AudioTool.Editor;

/// <summary>All clips with their configurations, for a tool that edits them.</summary>
public sealed record MRAudioMasterDB(List<MRAudioClipData> data);

/// <summary>The configurations that are made from one clip.</summary>
public sealed record MRAudioClipData(SoundClip clip, List<MRConfigurableAudioClip> configs);

/// <summary>The configuration that is being edited.</summary>
public sealed record MREditableConfigContainer(MRConfigurableAudioClip editorConfig);
