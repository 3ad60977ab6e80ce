using Sounds = Corvanta.Games.Monsters.MonsterEggGame.MonsterEggAudioDB;

namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>Whoever was in an egg. It has kept the letters, and says them to whoever touches it.</summary>
sealed class Young(StandardCurriculumData part, Sprite paper) : InteractableObject
{
    const float PlateSize = 0.62f;

    readonly SortingGroup group = new();
    readonly Springy spring = new();
    readonly SpriteRenderer paper = new(paper);
    readonly TextRenderer text = new(part.Text, 0.86f)
    {
        Area = new Vector2(0.8f, 0.8f),
        AutoSize = (0.3f, 0.86f),
        Wraps = false,
        Order = 2,
    };
    StageObject plate = null!;

    public string Text => part.Text;

    public Beat Say() => plate.DoAudioHighlight(part.Audio, text, Colour.Teal, Colour.Cream, scale: 1.3f);

    /// <summary>From now on it beats its wings.</summary>
    public void Flap() => paper.ScaleXTo(0.66f, 0.13f).Eased(Ease.InOutSine).ThereAndBack().Forever();

    /// <summary>Out of its shell, in front of all that is there.</summary>
    public void Leave()
    {
        Object.SetParent(null);
        this.TurnTo(0, 0.2f);
        group.Order = Depths.Held;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(group);
        Object.Add(spring);
        Object.Put("Paper", paper);
        plate = Object.Put("Plate", new SpriteRenderer(Stationery.Plate) { Order = 1 }, new Vector2(0, 0.14f)).Object;
        plate.LocalScale = new Vector3(PlateSize, PlateSize, 1);
        plate.Put("Text", text);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        Sounds.EggHappy.Play();
        if (!Ducking.IsAnyoneHeard())
            Say();
    }
}
