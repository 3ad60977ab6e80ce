using Sounds = Corvanta.Games.Empty.EmptyGameAudioDB;

namespace Corvanta.Games.Empty;

/// <summary>A picture on a thread. Touched, it swings and says its own word, whether it is the wanted one or not.</summary>
sealed class Card(Item word) : InteractableObject, IChoice
{
    readonly Springy spring = new();

    public Action? Touched { get; set; }

    public Item Means => word;

    /// <summary>Down on its thread, or up again out of sight.</summary>
    public Tween Hang(bool isDown) =>
        Object.MoveTo(Garden.CardPlace(Object.Position.X, isDown), 0.7f).Eased(isDown ? Ease.OutBack : Ease.InBack);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(Garden.Card));
        Object.Add(new BoxCollider { Size = new Vector2(2.6f), Offset = Garden.CardMiddle });
        Object.Add(spring);
        var middle = new StageObject("Middle", Object) { LocalPosition = new Vector3(Garden.CardMiddle, 0) };
        middle.PutItem(word, size: 1.9f, order: 1);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        Sounds.Rustle.Play();
        word.Audio.PlayCurriculum();
        Touched?.Invoke();
    }
}
