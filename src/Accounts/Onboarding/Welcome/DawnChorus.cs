namespace Corvanta.Accounts;

/// <summary>The birds on the bough, who sing in turn, and Pellix, who conducts them from his stump.</summary>
sealed class DawnChorus : Component
{
    const float FlightSeconds = 1.1f;

    static readonly SoundClip wings = SoundClip.At("Effects/paper-wings.ogg");
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");
    static readonly Vector2 stump = Canvas.Spot(WelcomeScenery.Stump.X, WelcomeScenery.Stump.Y);
    static readonly Vector2 aside = Canvas.Spot(400, 1130);

    readonly SoundSource sound = new() { Group = Mixer.Effects };
    readonly List<(Songbird Bird, Image Paper)> birds = [];
    readonly Actor pellix;

    DawnChorus(StageObject place)
    {
        place.Add(sound);
        foreach (var bird in WelcomeScenery.Chorus)
        {
            var paper = place.Put("Bird", new Image(bird.Flying), Sky(bird));
            paper.Object.Add(new Poke(() => Tickle(bird, paper)));
            birds.Add((bird, paper));
        }
        pellix = place.PutActor(Pellix.Front, stump, 1.1f);
        pellix.Pin("armR").Put("Baton", new SpriteRenderer(WelcomeScenery.Baton), new(0, -.75f)).Object.LocalAngle =
            105;
        var body = pellix.Put(
            "Body",
            new Panel(2, 3.4f),
            new Image { Colour = Rgba.White with { A = 0 } },
            new(0, 1.7f)
        );
        body.Object.Add(new Poke(TicklePellix));
    }

    public static Asset[] Sounds => [wings, chirp];

    public static DawnChorus Put(IPlaced page)
    {
        var place = new StageObject("Chorus", page.Object);
        return place.Add(new DawnChorus(place));
    }

    public void FlyIn()
    {
        Fly(Perch, Ease.OutSine, bird => bird.Sitting);
        HopTo(stump);
        StartRoutine(Sing());
    }

    public void FlyOut() => Fly(Sky, Ease.InSine, bird => bird.Flying);

    /// <summary>Pellix makes room for a board.</summary>
    public void StepAside()
    {
        HopTo(aside);
        pellix.Gaze = new Vector2(.8f, .3f);
    }

    static Vector2 Perch(Songbird bird) => Canvas.Spot(bird.Perch.X, bird.Perch.Y);

    static Vector2 Sky(Songbird bird) => Canvas.Spot(bird.Perch.X * 1.5f - 480, -90);

    void Fly(Func<Songbird, Vector2> goal, Ease ease, Func<Songbird, Sprite> afterwards)
    {
        StopAllRoutines();
        sound.Overlay(wings);
        foreach (var (bird, paper) in birds)
        {
            var seconds = FlightSeconds * Chance.Range(.7f, 1.3f);
            Tweens.Of(paper).Kill();
            (paper.Sprite, paper.Object.LocalScale, paper.Object.LocalAngle) = (bird.Flying, Vector3.One, 0);
            paper.MoveTo(goal(bird), seconds, local: true).Eased(ease).Then(() => paper.Sprite = afterwards(bird));
            paper.ScaleYTo(.82f, seconds / 8).Times(8).ThereAndBack();
        }
    }

    void HopTo(Vector2 place)
    {
        pellix.Gaze = default;
        Tweens.Of(pellix).Kill();
        if (pellix.Object.LocalPosition.AsVector2() != place)
            pellix.JumpTo(place, height: 120, SlidingPage.Seconds, local: true);
    }

    Story Sing()
    {
        yield return pellix.Play("wave");
        while (true)
        {
            pellix.Play(Chance.Value < .5f ? "cheer" : "point");
            foreach (var (bird, paper) in birds)
            {
                Chirp(bird, paper);
                yield return Wait.Seconds(.32f);
            }
            yield return Wait.Seconds(1.6f);
        }
    }

    static void Chirp(Songbird bird, Image paper)
    {
        if (paper.Sprite != bird.Sitting)
            return;
        paper.Sprite = bird.Singing;
        paper.PunchScale(new Vector2(-.1f, .16f), .6f, vibrato: 3).Then(() => paper.Sprite = bird.Sitting);
    }

    void Tickle(Songbird bird, Image paper)
    {
        Chirp(bird, paper);
        sound.Overlay(chirp);
    }

    void TicklePellix()
    {
        pellix.Play("hop");
        sound.Overlay(chirp);
    }
}
