namespace Corvanta.PetRoom;

// How a visit begins.
public sealed partial class PetManager
{
    const float SecondsOfShow = 1.5f;
    const int SpotlightOrder = 475;

    readonly DarkBackground dark = new(SpotlightOrder);
    bool hasPlayed;

    /// <summary>The child's bunnies, each somewhere on its lawn.</summary>
    public void InitBunnies()
    {
        var pets = PetSaveManager.LoadPetSaveData();
        var kinds = pets.ListBunnyType.Where(kind => kind >= 0 && kind < BunnyList.Count).Distinct();
        foreach (var (number, kind) in kinds.Take(pets.AvailableBunnies).Index())
        {
            var bunny = new Bunny(kind, this);
            bunnies.Add(bunny);
            Object.Put(bunny.Name, bunny);
            // The newest are in front, and there is room for all.
            var meadow = Meadow.All[number / 3];
            bunny.PutOn(meadow, meadow.AnySpot());
            bunny.PutOn(meadow, FreeSpot(bunny));
        }
    }

    /// <summary>They look up, and come to greet the child: each when it has understood who is there.</summary>
    public Story Greet()
    {
        foreach (var bunny in bunnies)
        {
            bunny.Begin(bunny.Greet());
            yield return Wait.Seconds(Chance.Range(0.1f, 0.4f));
        }
        yield return Wait.Seconds(0.6f);
        Dialogue.Play("Hello");
        yield return Wait.Seconds(1.4f);
    }

    /// <summary>In the light of a lamp the new one shows its dance, and the others learn it.</summary>
    public Story SpotLightBunny()
    {
        var star = bunnies[0];
        star.Begin(star.Arrive(Meadow.Nearest));
        Object.Put("Lamp", dark);
        dark.PoolAt(star.Head, 6).ShowDarkBackground();
        Play("BunnyNew");
        yield return Wait.Seconds(SecondsOfShow);
        star.Begin(star.Leap());
        star.Sound("BunnyBigJump");
        Particles.Burst(ParticleKind.Stars, star.Head);
        yield return Wait.Seconds(SecondsOfShow);
        foreach (var bunny in bunnies.Skip(1))
            bunny.LookAt(() => star.Head);
        star.Begin(star.Dance(star.Kind, 8));
        star.Sound("BunnyDance");
        yield return Wait.Seconds(2 * SecondsOfShow);
        dark.HideDarkBackground();
        if (bunnies.Count > 1)
            Dialogue.Play("PetLearnMove");
        // At first nobody is in step, and in the end all are.
        foreach (var bunny in bunnies.Skip(1))
            bunny.Begin(bunny.Copy(star, Chance.Range(0.2f, 1.6f)));
        yield return Wait.Seconds(3 * SecondsOfShow);
        foreach (var bunny in bunnies)
            bunny.Begin(bunny.Dance(star.Kind, 3));
        yield return Wait.Seconds(2 * SecondsOfShow);
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 900));
        foreach (var bunny in bunnies)
            bunny.Play("cheer");
        yield return Wait.Seconds(SecondsOfShow);
    }

    public void StartToPlay()
    {
        var levels = PetSaveManager.LoadPetSaveData().ListBunnyStatus;
        foreach (var (number, bunny) in bunnies.Index())
        {
            bunny.Status.InitBunny();
            if (number < levels.Count)
                bunny.Status.Load(levels[number]);
            bunny.StartToWander();
        }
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
