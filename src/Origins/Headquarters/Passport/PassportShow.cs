using Corvanta.Zadarid.LostCompass;

namespace Corvanta.Zadarid.Passport;

/// <summary>For whoever works on it: the passport as it comes to a world.</summary>
[Scene("PassportStamping")]
[HQ.NeedsTraveller]
public sealed class PassportShow : Storyboard
{
    readonly PassportController passport = new();

    protected override IEnumerable<Asset> Needs => [.. PassportController.Needs, ComicPlaces.SheetOf(ComicPlaces.Reef)];

    protected override void Cast()
    {
        Put("Place", new SpriteRenderer(ComicPlaces.Reef), Screen.Spot(0, 0));
        Put("Passport", passport);
    }

    protected override Story Play()
    {
        foreach (var world in (string[])["AustraliaReef", "India"])
            yield return Wait.For(passport.StampPassportForWorld(world));
        Object.Add(Cue.End());
    }
}
