/*
 * Shows what is asked for inside a clam that starts ajar. Open lifts the octopus and the lid and
 * then lets the picture grow, while Close sets off the way back without making the caller wait.
 * OnCreated builds the parts and ties taps to them: one on the octopus goes to Greet, one on the
 * clam to SayAgain, which repeats the word that Open stored.
 */
using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>In it lies the picture that is asked for. Behind it sits the octopus, who knows three words.</summary>
sealed class Clam(Sayer sayer) : Component
{
    const float Ajar = 0.28f;
    const float PictureSize = 1.75f;

    const float Peeking = 3.25f;
    const float Ducking = 1.8f;

    static readonly Vector2 hinge = new(0, 0.7f);
    static readonly Vector2 pearl = new(0, 1.85f);

    readonly SpriteRenderer lid = new(Reef.Lid) { Order = Reef.Clam };
    StageObject? picture;
    Item? word;

    public Actor Octopus { get; } = new(TurtlePuppets.Octopus) { Order = Reef.Octopus, HasShadow = false };

    public Vector2 Picture => Object.Position.AsVector2() + pearl;

    /// <summary>There it blows.</summary>
    public Vector2 Mouth => Octopus.PlaceOf("mouth");

    /// <param name="isWritten">The word itself is in it.</param>
    public Story Open(Item wanted, bool isWritten)
    {
        // The whole item is kept even when only its text is shown, so that SayAgain still has the
        // word to speak.
        word = wanted;
        ClamOpens.Play();
        Octopus.MoveYTo(Peeking, 0.6f, local: true).Eased(Ease.OutBack);
        yield return lid.ScaleYTo(1, 0.5f).Eased(Ease.OutBack);
        picture = new StageObject("Pearl", Object) { LocalPosition = new Vector3(pearl, 0) };
        // Lid, picture and shell have the orders Clam, Clam + 1 and Clam + 2, so the picture lies
        // between the other two.
        picture.PutItem(isWritten ? new Item(wanted.Text, null, null, null) : wanted, PictureSize, Reef.Clam + 1);
        picture.LocalScale = new Vector3(0.05f);
        PictureGrows.Play();
        yield return picture.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    /// <summary>It has what it wanted.</summary>
    public void Close()
    {
        ClamShuts.Play();
        picture?.ScaleTo(0, 0.25f).Eased(Ease.InBack);
        // The octopus ducks a second later, when the lid has long come down in its 0.35 s.
        Octopus.MoveYTo(Ducking, 0.6f, local: true).After(1);
        lid.ScaleYTo(Ajar, 0.35f).Eased(Ease.InQuad);
        Object.PunchScale(new Vector2(0.05f, -0.08f), 0.5f, vibrato: 4);
    }

    protected override void OnCreated()
    {
        Object.Put("Octopus", Octopus.SpeaksAs("Octopus"), new Vector2(0, Ducking)).Sized(1.1f).With(new Toy(Greet));
        Object.Put("Lid", lid, hinge).Object.LocalScale = new Vector3(1, Ajar, 1);
        Object.Put("Shell", new SpriteRenderer(Reef.Shell) { Order = Reef.Clam + 2 });
        Object.Add(new BoxCollider { Size = new(4.2f, 3.6f), Offset = new(0, 1.6f) });
        Object.Add(new Toy(SayAgain));
    }

    void Greet()
    {
        OctopusClaps.Play();
        Octopus.Play("clap");
    }

    void SayAgain()
    {
        // Until Open has put the picture there, a tap only gets the sound of the shell.
        if (picture == null || word == null)
        {
            ClamShuts.Play();
            return;
        }
        PictureGrows.Play();
        picture.PunchScale(0.2f, 0.6f, vibrato: 4);
        sayer.Say(word);
    }
}
