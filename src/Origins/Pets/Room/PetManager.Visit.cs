namespace Corvanta.PetRoom;

// How a visit begins.
public sealed partial class PetManager
{
    const float SecondsOfShow = 1.5f;
    const int SpotlightOrder = 475;

    static readonly float[] besideStar = [0.4f, 0.96f, 0.14f];

    readonly DarkBackground dark = new(SpotlightOrder);
    bool hasPlayed;

    Bunny Friend => bunnies.Find(bunny => bunny.Kind == Memories.Friend) ?? bunnies[0];

    /// <summary>The child's bunnies, each somewhere on its lawn.</summary>
    public void InitBunnies()
    {
        var pets = PetSaveManager.LoadPetSaveData();
        var kinds = pets.ListBunnyType.Where(kind => kind >= 0 && kind < BunnyList.Count).Distinct();
        foreach (var kind in kinds.Take(pets.AvailableBunnies))
        {
            var bunny = new Bunny(kind, this);
            bunnies.Add(bunny);
            Object.Put(bunny.Name, bunny);
        }
        // The child's best friend and the newest are in front, and there is room for all.
        foreach (var (number, bunny) in bunnies.OrderBy(bunny => bunny != Friend).Index())
        {
            var meadow = Meadow.All[number / 3];
            bunny.PutOn(meadow, meadow.AnySpot());
            bunny.PutOn(meadow, FreeSpot(bunny));
        }
        for (var flower = 0; flower < Memories.Flowers; flower++)
        {
            // Strewn evenly, always in the same places, and along the edges.
            var meadow = Meadow.All[flower % 3];
            Plant(meadow.Spot((flower + 1) * 0.618f % 1, flower % 2), meadow);
        }
    }

    /// <summary>
    /// They look up, and come to greet the child: each when it has understood who is there. The first time in a day, its best
    /// friend has a flower for it, which will grow there ever after.
    /// </summary>
    public Story Greet()
    {
        var isNewDay = Memories.NoteVisit();
        foreach (var bunny in bunnies.OrderBy(bunny => bunny != Friend))
        {
            bunny.Begin(isNewDay && bunny == Friend ? bunny.BringFlower() : bunny.Greet());
            yield return Wait.Seconds(Chance.Range(0.1f, 0.4f));
        }
        if (isNewDay)
        {
            Memories.Flowers++;
            Dialogue.Tell(Friend, "flower");
        }
        else if (bunnies.Count > 1)
            Dialogue.Play("Hello");
        else
            Dialogue.Tell(Friend, "greet");
        yield return Wait.Seconds(1.4f);
    }

    /// <summary>The child has looked after it: whom it cares for most will remember that.</summary>
    internal void NoteCare(Bunny bunny)
    {
        bunny.Fondness++;
        Memories.Friend = bunnies.MaxBy(each => each.Fondness)!.Kind;
    }

    /// <summary>The child goes: they wave.</summary>
    internal void SayGoodbye()
    {
        foreach (var bunny in FreeBunnies)
            bunny.Begin(bunny.Wave());
        Pellix.Play("wave");
    }

    /// <summary>In the light of a lamp the new one shows its dance, and the others learn it.</summary>
    public Story SpotLightBunny()
    {
        Memories.NoteVisit();
        var star = bunnies[0];
        star.Begin(star.Arrive(Meadow.Nearest));
        // Nobody stands before it.
        foreach (var (number, bunny) in bunnies.Skip(1).Where(bunny => bunny.Meadow == Meadow.Nearest).Index())
            bunny.PutOn(Meadow.Nearest, Meadow.Nearest.Spot(besideStar[number % besideStar.Length], 0.5f));
        Object.Put("Lamp", dark);
        dark.PoolAt(star.Head, 6).ShowDarkBackground();
        Play("BunnyNew");
        var hello = Dialogue.Play("Newcomer");
        yield return Wait.Seconds(SecondsOfShow);
        star.Begin(star.Leap());
        star.Sound("BunnyBigJump");
        Particles.Burst(ParticleKind.Stars, star.Head);
        yield return Wait.All(hello, Wait.Seconds(SecondsOfShow));
        Dialogue.Tell(star, "new");
        foreach (var bunny in bunnies.Skip(1))
            bunny.LookAt(() => star.Head);
        star.Begin(star.Dance(star.Kind, 8));
        star.Sound("BunnyDance");
        yield return Wait.Seconds(2 * SecondsOfShow);
        dark.HideDarkBackground();
        StartRoutine(Learn(star));
    }

    // The child may play already. At first nobody is in step, and in the end all are.
    Story Learn(Bunny star)
    {
        Dialogue.Play(bunnies.Count > 1 ? "PetLearnMove" : "Welcome");
        foreach (var bunny in FreeBunnies)
            if (bunny != star)
                bunny.Begin(bunny.Copy(star, Chance.Range(0.2f, 1.6f)));
        yield return Wait.Seconds(3 * SecondsOfShow);
        foreach (var bunny in FreeBunnies)
            bunny.Begin(bunny.Dance(star.Kind, 3));
        yield return Wait.Seconds(2 * SecondsOfShow);
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 900));
    }

    public void StartToPlay()
    {
        bunnies.ForEach(bunny => bunny.Status.InitBunny());
        // New ones come first, and have no needs yet.
        var levels = PetSaveManager.LoadPetSaveData().ListBunnyStatus;
        foreach (var (bunny, level) in Enumerable.Reverse(bunnies).Zip(Enumerable.Reverse(levels)))
            bunny.Status.Load(level);
        IsInGame = hasPlayed = true;
        Poops.UpdateRate();
        StartRoutine(PassTime());
        surprises.StartRoutine(surprises.Happen());
    }

    Story PassTime()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            bunnies.ForEach(bunny => bunny.Status.PassSecond());
        }
    }
}
