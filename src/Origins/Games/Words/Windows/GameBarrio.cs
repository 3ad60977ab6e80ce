/*
 * Sets up the evening street and plays its finale. Cast, HouseAt and Teller supply the scenery,
 * houses and residents, while Celebrate runs the ending as one story: words in turn, then the
 * pillow fight, then yawns and closing windows. Guide is held back from the first step of
 * Celebrate to the last.
 */
using Sounds = Corvanta.Games.Words.Windows.WindowsAudioDB;

namespace Corvanta.Games.Words.Windows;

/// <summary>It is evening. Neighbours say words from their windows, and in the end all of them sing good night.</summary>
[Scene("GameBarrio")]
public sealed partial class GameBarrio() : WindowGame("Tiles", look: "Barrio")
{
    static readonly Rgba[] lights = [Colour.Marigold, Colour.Rose, Colour.Egg, Colour.Lilac, Colour.Coral];

    protected override bool ReportsItself => true;

    protected override Actor Friend { get; } = new(Bots.Front);

    protected override IEnumerable<Asset> StreetNeeds => [NightStreet.Sheet, Bots.Front];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(NightStreet.Sky), StreetPlan.Corner).With(Sparkling(Sounds.WindowAppears));
        // Ground at 50 and friend at 60 leave room for the pillows at 55, which pass over the
        // ground but behind the bot.
        Put("Ground", new SpriteRenderer(NightStreet.Ground) { Order = 50 }, StreetPlan.Corner);
        Friend.Order = 60;
        Put("Bot", Friend.Wear("marigold"), StreetPlan.Pavement).With(new Toy(() => Sounds.Toss.Play()));
    }

    protected override Sprite HouseAt(int number) => NightStreet.Houses[number];

    /// <summary>
    /// The looks wrap round, so with more words than looks the first look comes again.
    /// </summary>
    private protected override Resident Teller(Item word, int number) =>
        new Neighbour(word, WindowSprites.Neighbours[number % WindowSprites.Neighbours.Count]);

    // All say their words in turn, while the lights change. Nobody is tired; and then everybody is.
    protected override Story Celebrate()
    {
        Guide.IsHeldBack = true;
        yield return Wait.Seconds(1.5f);
        yield return Guide.Finishes();
        Sounds.Finale.Play();
        // A Portrait gets no turn of its own here; it cheers when its partner's window speaks.
        foreach (var window in Windows.Where(window => window.Resident is not Portrait))
        {
            Sounds.LightsOn.Play();
            foreach (var other in Windows)
                other.Light(Chance.Pick(lights));
            foreach (var singer in Windows.Where(other => other == window || other.IsPartnerOf(window)))
                singer.Resident.Cheer();
            yield return window.Resident.Say(window.Word);
        }
        // The fight needs at least one Neighbour, since it divides by their number and takes the
        // last of them.
        yield return Wait.For(FightWithPillows([.. Windows.Where(window => window.Resident is Neighbour)]));
        foreach (var window in Windows)
        {
            if (window.Resident is Neighbour sleepy)
                yield return Wait.For(sleepy.Yawn());
            window.Shut();
            yield return Wait.Seconds(0.2f);
        }
        Friend.Play("sleep");
        Guide.IsHeldBack = false;
    }
}
