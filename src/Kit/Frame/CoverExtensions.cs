namespace Corvanta.Kit;

public static class CoverExtensions
{
    /// <summary>Stays in place until its scene has gone, and then opens on whatever has come.</summary>
    public static void OpenOnNextScene(this Cover cover)
    {
        var home = cover.Object.Scene;
        cover.Object.Survive();
        cover.StartRoutine(Linger());

        Story Linger()
        {
            yield return Wait.While(() => home.IsLoaded);
            yield return cover.Open(PaperCover.Seconds);
            cover.Object.Destroy();
        }
    }
}
