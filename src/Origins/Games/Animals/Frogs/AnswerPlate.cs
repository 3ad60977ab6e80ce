/*
 * Puts up a plate that stands for one item and, when pressed, sounds, shrinks a little and then
 * tells whoever has set Touched.
 */
namespace Corvanta.Games.Animals.Frogs;

/// <summary>"Same", or "Different".</summary>
sealed class AnswerPlate(Item means, Sprite look) : InteractableObject, IChoice
{
    public Item Means => means;

    public Action? Touched { get; set; }

    /// <summary>That was not it.</summary>
    public void Shake() => this.PunchTurn(5, 0.6f, vibrato: 6);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(look) { Order = Pond.Plates });
    }

    protected override void OnStartPointerDown()
    {
        FroggieAudioDB.tapsfx.Play();
        this.PunchScale(-0.06f, 0.3f, vibrato: 3);
        // With nobody listening, the press still sounds and shrinks the plate.
        Touched?.Invoke();
    }
}
