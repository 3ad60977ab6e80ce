namespace Corvanta.Onboarding.Muc;

/// <summary>Three booths, each with a guest who speaks another English. The one that is tapped lights up.</summary>
public sealed class AccentBooths
{
    readonly List<(Image Paper, Sprite Dark)> booths = [];

    /// <param name="chosen">Gets "us", "gb" or "au".</param>
    public AccentBooths(IPlaced page, Action<string> chosen)
    {
        Put("us", AccentScenery.American, 340);
        Put("gb", AccentScenery.British, 960);
        Put("au", AccentScenery.Australian, 1580);

        void Put(string accent, (Sprite Dark, Sprite Lit) pictures, float x)
        {
            var (name, at) = (Words[$"_{accent}AccentBtn"].Text, Canvas.Spot(x, 970 - AccentScenery.Foot));
            var booth = page.PutPictureButton(
                name,
                pictures.Dark,
                new(520, 2 * AccentScenery.Foot),
                at,
                CueRole.GrownUp
            );
            var paper = booth.Face!.Need<Image>();
            paper.PutLabel(name, new(0, 82 - AccentScenery.Foot), size: 54);
            booths.Add((paper, pictures.Dark));
            booth.Object.Need<Cue>().While(() => booths.TrueForAll(each => each.Paper.Sprite == each.Dark));
            booth.Clicked.Add(() =>
            {
                Darken();
                paper.Sprite = pictures.Lit;
                chosen(accent);
            });
        }
    }

    static SoundTable Words => SoundTable.Named("AccentSelectionView.texts");

    public void Darken() => booths.ForEach(booth => booth.Paper.Sprite = booth.Dark);
}
