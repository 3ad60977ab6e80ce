namespace Corvanta.Accounts;

/// <summary>Pellix behind his counter, and in writing what he has to say: a hint, or how the sign-up is going.</summary>
public sealed class SpeechBubble
{
    const float Width = 490;
    const float Height = 164;
    const float HeightOfLink = 56;

    readonly Image paper;
    readonly TextRenderer words;
    Button? contact;

    public SpeechBubble(IPlaced room)
    {
        Speaker = room.PutActor(Pellix.Front, Canvas.Spot(1620, 1090), .86f).SpeaksAs("Pellix");
        Speaker.FacesLeft = true;
        paper = room.PutPicture("Bubble", StudyScenery.Bubble, at: Canvas.Spot(1618, 622));
        words = paper.PutText("", new(Width, Height), letters: 38);
        Clear();
    }

    public Actor Speaker { get; }

    public void Say(string text) => Show(text, Colour.Ink);

    /// <summary>With the address of somebody who can help, if the settings name one.</summary>
    public void Regret(string text)
    {
        Show(text, FormField.Rust);
        Speaker.Play("surprise");
        if (GameSettings.Current.SupportAddress is not "" and var address)
            OfferHelp(address);
    }

    public void Clear()
    {
        (words.Text, paper.Object.IsOn) = ("", false);
        (words.Panel().Size, words.Panel().Offset) = (new(Width, Height), default);
        contact?.Object.Destroy();
        contact = null;
    }

    void Show(string text, Rgba colour)
    {
        Clear();
        (words.Text, words.Colour) = (text, colour);
        paper.PopUp();
    }

    // It can be read, too: not every machine has a program for letters.
    void OfferHelp(string address)
    {
        (words.Panel().Size, words.Panel().Offset) = (new(Width, Height - HeightOfLink), new(0, HeightOfLink / 2));
        contact = paper.PutLink(address, new(0, (HeightOfLink - Height) / 2));
        contact.Object.LocalScale = new Vector3(Math.Min(1, Width / contact.Panel().Size.X));
        contact.Clicked.Add(() => Device.OpenLink($"mailto:{address}"));
    }
}
