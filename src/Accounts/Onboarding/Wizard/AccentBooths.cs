namespace Corvanta.Onboarding.Muc;

/// <summary>Three booths, each with a guest who speaks another English. The one that is tapped lights up.</summary>
public sealed class AccentBooths
{
    const float SecondsBetweenGuests = .5f;

    readonly List<(string Accent, Image Paper, (Sprite Dark, Sprite Lit) Pictures)> booths = [];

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
            booths.Add((accent, paper, pictures));
            booth.Object.Need<Cue>().While(() => booths.TrueForAll(each => each.Paper.Sprite == each.Pictures.Dark));
            booth.Clicked.Add(() =>
            {
                Darken();
                paper.Sprite = pictures.Lit;
                chosen(accent);
            });
        }
    }

    static SoundTable Words => SoundTable.Named("AccentSelectionView.texts");

    public void Darken() => booths.ForEach(booth => booth.Paper.Sprite = booth.Pictures.Dark);

    /// <summary>Lights them up in turn, as if each had been tapped.</summary>
    public Story Introduce(Func<string, Beat> speak)
    {
        foreach (var (accent, paper, pictures) in booths)
        {
            paper.Sprite = pictures.Lit;
            yield return speak(accent);
            yield return Wait.Seconds(SecondsBetweenGuests);
            paper.Sprite = pictures.Dark;
        }
    }
}
