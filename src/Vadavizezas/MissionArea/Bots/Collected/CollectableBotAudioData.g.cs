namespace Corvanta.Dovodizudud.MissionArea;

/// <summary>What a rescued bot says when it is tickled.</summary>
public static class CollectableBotAudioData
{
    public enum Name
    {
        // Filled in by authoring/lines/make.
        BotLaughs = 1,
        BotOoh = 2,
    }
}
