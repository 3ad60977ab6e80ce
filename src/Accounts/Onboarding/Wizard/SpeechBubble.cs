namespace Corvanta.Accounts;

/// <summary>Pellix behind his counter, and in writing what he has to say: a hint, or how the sign-up is going.</summary>
public sealed class SpeechBubble
{
    readonly Image paper;
    readonly TextRenderer words;

    public SpeechBubble(IPlaced room)
    {
        Speaker = room.PutActor(Pellix.Front, Canvas.Spot(1620, 1090), .86f).SpeaksAs("Pellix");
        Speaker.FacesLeft = true;
        paper = room.PutPicture("Bubble", StudyScenery.Bubble, at: Canvas.Spot(1618, 622));
        words = paper.PutText("", new(490, 164), letters: 38);
        Clear();
    }

    public Actor Speaker { get; }

    public void Say(string text) => Show(text, Colour.Ink);

    public void Regret(string text)
    {
        Show(text, FormField.Rust);
        Speaker.Play("surprise");
    }

    public void Clear() => (words.Text, paper.Object.IsOn) = ("", false);

    void Show(string text, Rgba colour)
    {
        Clear();
        (words.Text, words.Colour) = (text, colour);
        paper.PopUp();
    }
}
