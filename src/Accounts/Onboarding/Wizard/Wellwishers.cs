namespace Corvanta.Accounts;

/// <summary>
/// The birds of the first screen, who come to see the family off. While the closing page is read they land one by one,
/// on the letter and around Pellix, and when all are there it is time to go.
/// </summary>
sealed class Wellwishers : Component
{
    static readonly Vector2 wings = Canvas.Spot(960, -120);

    /// <summary>A seat for each bird of the chorus, on the page; the first to come is named first.</summary>
    static readonly (int Bird, float X, float Y)[] seats =
    [
        (1, 380, 408),
        (6, 974, 408),
        (0, 1444, 1022),
        (2, 474, 408),
        (4, 884, 408),
        (7, 1796, 1022),
        (3, 1402, 540),
    ];

    readonly SoundSource voice = new() { Group = Mixer.Effects, Volume = .5f };
    readonly List<Chorister> birds = [];

    Wellwishers(StageObject place)
    {
        place.Add(voice);
        foreach (var (bird, _, _) in seats)
            birds.Add(Chorister.Put(place, WelcomeScenery.Chorus[bird], wings, voice));
    }

    public static Wellwishers Put(IPlaced page)
    {
        var place = new StageObject("Wellwishers", page.Object);
        return place.Add(new Wellwishers(place));
    }

    public void Gather(float seconds) => StartRoutine(Arrive(seconds));

    Story Arrive(float seconds)
    {
        foreach (var (place, bird) in birds.Index())
        {
            yield return Wait.Seconds(seconds / (birds.Count + 1));
            bird.Perch(Canvas.Spot(seats[place].X, seats[place].Y));
            voice.Overlay(Chorister.Chirp);
        }
        yield return Wait.Seconds(seconds / (birds.Count + 1));
        while (true)
        {
            foreach (var bird in birds)
            {
                bird.Sing();
                yield return Wait.Seconds(.16f);
            }
            yield return Wait.Seconds(2);
        }
    }
}
