namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>Writes the child's name on the blackboard of the last verse.</summary>
public sealed class ThemeSongBlackboardController(TextRenderer blackboardText) : Component
{
    protected override void OnFirstFrame()
    {
        if (DataSystem.IsUserInitialized())
            blackboardText.Text = DataSystem.Name;
    }
}
