using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>It comes up for each finished word, and keeps its eggs until they hatch.</summary>
sealed class BigNest(EggLook look) : Component
{
    const float EggSize = 0.56f;
    const float Gap = 0.92f;
    const float Row = 0.34f;
    const float Slide = 0.6f;
    const float LowestHop = 0.9f;
    const float HigherHop = 0.5f;

    readonly List<List<Hatchling>> words = [];
    StageObject straw = null!;

    /// <summary>Those of each word, in the order of its parts.</summary>
    public IReadOnlyList<IReadOnlyList<Hatchling>> Words => words;

    public Vector2 Rim => Object.ToWorld(new Vector3(0, look.NestRim, 0)).AsVector2();

    public Beat SlideUp()
    {
        Sounds.MegaNestPopIn.Play();
        return Object.MoveTo(look.BigNest, Slide).Eased(Ease.OutBack);
    }

    public Beat SlideDown()
    {
        Sounds.MegaNestPopOut.Play();
        return Object.MoveTo(look.BigNest - look.NestDepth, Slide).Eased(Ease.InBack);
    }

    /// <summary>The eggs of a word fly in, and settle in a row of their own.</summary>
    public Beat Take(IReadOnlyList<Egg> eggs)
    {
        Sounds.EggFlyBackToBasket.Play();
        words.Add([]);
        return Wait.All([.. eggs.Select((egg, i) => TakeIn(egg, i))]);

        Tween TakeIn(Egg egg, int i)
        {
            var place = PlaceOf(i, eggs.Count);
            egg.Order = Depths.Held;
            egg.ScaleTo(EggSize, 0.6f);
            return egg.JumpTo(Object.ToWorld(new Vector3(place, 0)).AsVector2(), 1.6f, 0.6f)
                .After(i * 0.12f)
                .Eased(Ease.InOutSine)
                .Then(() =>
                {
                    egg.Object.IsOn = false;
                    Lay(egg.Number, egg.Part, place);
                });
        }
    }

    /// <summary>Those of a word that lie there already.</summary>
    public void Keep(IReadOnlyList<StandardCurriculumData> parts, int firstNumber)
    {
        words.Add([]);
        foreach (var (i, part) in parts.Index())
            Lay(firstNumber + i, part, PlaceOf(i, parts.Count));
    }

    /// <summary>All that lie there jump for joy. With each word there are more of them, and they jump higher.</summary>
    public void Cheer()
    {
        Sounds.EggHappy.Play();
        foreach (var (i, egg) in words.SelectMany(word => word).Index())
            egg.Hop(LowestHop + words.Count * HigherHop, after: i * 0.06f);
    }

    // In the row of the last word.
    Vector2 PlaceOf(int number, int count) =>
        new((number - (count - 1) / 2f) * Gap, look.NestRim - 0.75f + (words.Count - 1) * Row);

    void Lay(int number, StandardCurriculumData part, Vector2 place)
    {
        var order = Depths.Hatched + EggLook.MostWords - words.Count;
        words[^1].Add(straw.Put("Egg", new Hatchling(number, part, look.Eggs) { Order = order }, place).Sized(EggSize));
    }

    protected override void OnCreated()
    {
        Object.Put("Back", new SpriteRenderer(look.Nest.Back) { Order = Depths.BigNest });
        straw = new StageObject("Straw", Object);
        Object.Put("Front", new SpriteRenderer(look.Nest.Front) { Order = Depths.BigNestFront });
    }
}
