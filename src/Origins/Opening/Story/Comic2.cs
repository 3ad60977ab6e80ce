using Corvanta.Look.Classic.BunnyGarden;
using Sounds = Corvanta.Zadarid.Platform.OX.OpeningAudioDB;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>The bunnies are full, find Vodo in the ground, and mend the box in which all three fly on.</summary>
[Scene("Comic2_V1")]
public sealed class Comic2() : StoryScene(StoryScenery.BunnyIsland, Sounds.Island)
{
    const int Bunnies = 4;
    const int Heaves = 3;
    const float Buried = 1.9f;
    const float Broken = -11;

    static readonly Vector2 found = Screen.Spot(1130, 1090);
    static readonly Vector2 boxPlace = Screen.Spot(1480, 1130);

    readonly TravelBox box = new(new Actor(Pellix.Front));
    readonly Actor vodo = new(Friends.Vodo);
    readonly List<Actor> bunnies = [];
    SpriteRenderer heap = null!;

    protected override IReadOnlyList<Func<Story>> Chapters => [Digging, Waking, Mending];

    protected override IEnumerable<Asset> Needs => [.. GardenBunnies.Hungry, Friends.Vodo];

    protected override void Cast()
    {
        this["garden gate"].Object.Add(new Toy(() => Sounds.Gate.Play()));
        Island.Put("Hole", new SpriteRenderer(StoryScenery.Hole) { Order = 11 }, found);
        // Nothing of him shows below the ground.
        var ground = new SortingGroup { Order = 12, Clip = new Box(new(-3, -0.05f), new(3, 8)) };
        Island.Put("Ground", ground, found).Object.Put("Vodo", vodo, new Vector2(0, -Buried)).Sized(1.15f);
        heap = Island.Put("Heap", new SpriteRenderer(StoryScenery.Heap) { Order = 20 }, found);
        for (var i = 0; i < Bunnies; i++)
        {
            var puppet = GardenBunnies.Hungry[i % GardenBunnies.Hungry.Count];
            var bunny = Island.Put("Bunny", new Actor(puppet) { Order = 22 + i }, PlaceOf(i));
            bunnies.Add(bunny.Sized(0.85f).With(new Toy(() => Sounds.Squeak.Play())));
        }
        Island.Put("Box", box, boxPlace).Sized(0.9f).Group.Order = 30;
        box.Object.LocalAngle = Broken;
    }

    protected override void GoOnFrom(int chapter)
    {
        if (chapter > 0)
            DigUp();
        vodo.Play(chapter < 2 ? "sleep" : "idle");
    }

    Story Digging()
    {
        foreach (var bunny in bunnies)
            bunny.Play("cheer");
        Sounds.Cheers.Play();
        yield return Say(Sounds.AllFull);
        var telling = Say(Sounds.TheyPull);
        for (var heave = 1; heave <= Heaves; heave++)
        {
            Sounds.Heave.Play();
            foreach (var bunny in bunnies)
                bunny.Play("zap");
            yield return Wait.Seconds(0.35f);
            Particles.Burst(ParticleKind.Dust with { Burst = 8 }, found);
            yield return vodo.MoveYTo(found.Y - Buried * (1 - (float)heave / Heaves), 0.4f).Eased(Ease.OutBack);
        }
        Sounds.Thump.Play();
        DigUp();
        vodo.PunchScale(new Vector2(0.12f, -0.16f), 0.5f, vibrato: 4);
        yield return telling;
    }

    Story Waking()
    {
        var suitcase = vodo.Object.Add(new Toy(() => Sounds.Thump.Play()));
        box.Pellix.Play("surprise");
        yield return Wait.For(AskToTap(suitcase, Sounds.ItsVodo, Sounds.VodoSleeps));
        Sounds.Wakes.Play();
        yield return vodo.Play("wake");
        vodo.Play("idle");
        Sounds.Beep.Play();
        vodo.Play("wave");
        yield return Say(Sounds.VodoBeeps);
        Sounds.Hop.Play();
        vodo.Play("cheer");
        box.Pellix.Play("cheer");
        yield return Say(Sounds.VodoCarries);
    }

    Story Mending()
    {
        foreach (var (index, bunny) in bunnies.Index())
            bunny.JumpTo(boxPlace + new Vector2(-1.9f + 0.75f * index, -0.15f - index % 2 * 0.25f), 1.2f, 0.7f);
        Sounds.Hop.Play();
        var telling = Say(Sounds.TheyMend);
        yield return Wait.Seconds(0.8f);
        for (var knot = 0; knot < 3; knot++)
        {
            Sounds.Mends.Play();
            foreach (var bunny in bunnies)
                bunny.Play("munch");
            box.TurnTo(Broken * (2 - knot) / 3, 0.3f).Eased(Ease.OutBack);
            yield return Wait.Seconds(0.6f);
        }
        box.TieCarrots().Sized(0.01f).ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Stars, boxPlace + new Vector2(0, 1));
        foreach (var (index, bunny) in bunnies.Index())
        {
            bunny.Play("idle");
            bunny.JumpTo(PlaceOf(index), 1.4f, 0.8f);
        }
        yield return telling;
        yield return Wait.For(AskToTap(box.Tappable, Sounds.ComeWithUs, Sounds.BoxIsReady));

        Sounds.Hop.Play();
        vodo.ScaleTo(0.5f, 0.6f);
        yield return vodo.JumpTo(boxPlace + new Vector2(0.3f, 1), 2, 0.6f);
        vodo.Object.Destroy();
        foreach (var bunny in bunnies)
            bunny.Play("wave");
        box.Flap();
        Sounds.Gust.Play();
        box.TurnTo(6, 0.5f);
        yield return box.MoveTo(Screen.Spot(1300, -500), 2).Eased(Ease.InCubic);
    }

    static Vector2 PlaceOf(int bunny) => Screen.Spot(260 + 165 * bunny, 1100 + bunny % 2 * 50);

    void DigUp()
    {
        vodo.Object.Position = new Vector3(found, 0);
        vodo.Play("sleep");
        heap.MoveBy(new Vector2(0, -0.2f), 0.3f);
    }
}
