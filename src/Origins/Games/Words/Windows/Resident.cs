namespace Corvanta.Games.Words.Windows;

/// <summary>Who or what is behind a window.</summary>
abstract class Resident : Component
{
    /// <summary>Between the room and the sill.</summary>
    protected const int Order = Window.Order + 3;

    /// <summary>Over when the word has been heard.</summary>
    public virtual Beat Say(Item word)
    {
        this.PunchScale(0.12f, 0.5f, vibrato: 5);
        return Wait.Seconds(Math.Max(0.4f, word.Audio.PlayCurriculum()));
    }

    /// <summary>It was taken for another one's partner, though the child could know better.</summary>
    public virtual void Explain() { }

    // Its window may still be growing.
    public void Cheer() => this.JumpUp(0.25f, 0.8f, hops: 2, local: true);
}

/// <summary>The picture of the word.</summary>
sealed class Portrait(Item word) : Resident
{
    protected override void OnCreated()
    {
        if (word.Image != null)
            Object.PutPicture(word.Image, 1.95f, Order);
        else
            Object.Add(new TextRenderer(word.Text, 0.7f) { Order = Order, Colour = Colour.Coral });
    }
}

/// <summary>Somebody who lives there, and knows the word.</summary>
sealed class Neighbour(Item word, (Sprite Silent, Sprite Speaking) look) : Resident
{
    readonly SpriteRenderer figure = new(look.Silent) { Order = Order };
    readonly SpriteRenderer talk = new(WindowSprites.Talk) { Order = Order + 20 };
    bool isExplaining;

    public override Beat Say(Item word)
    {
        StartRoutine(Speak(base.Say(word)));
        return Wait.While(() => talk.Object.IsOn);
    }

    /// <summary>From now on, who cannot hear the word sees what it means.</summary>
    public override void Explain()
    {
        if (isExplaining || word.Image == null)
            return;
        isExplaining = true;
        talk.Sprite = WindowSprites.Bubble;
        talk.Object.PutPicture(word.Image, 1.15f, talk.Order + 1);
    }

    /// <summary>It has been a long day.</summary>
    public Story Yawn()
    {
        WindowsAudioDB.Yawns.Play();
        figure.Sprite = look.Speaking;
        yield return this.ScaleYTo(1.18f, 0.35f).Eased(Ease.InOutSine).ThereAndBack();
        figure.Sprite = look.Silent;
    }

    protected override void OnCreated()
    {
        Object.Put("Figure", figure, new Vector2(0, -1.28f));
        Object.Put("Talk", talk, new Vector2(1.62f, 0.9f)).Object.IsOn = false;
    }

    Story Speak(Beat words)
    {
        (figure.Sprite, talk.Object.IsOn) = (look.Speaking, true);
        talk.PunchScale(0.3f, 0.4f, vibrato: 6);
        yield return words;
        yield return Wait.Seconds(0.25f);
        (figure.Sprite, talk.Object.IsOn) = (look.Silent, false);
    }
}

/// <summary>The word, written on a card.</summary>
sealed class WordCard(Item word) : Resident
{
    const float Room = 2.1f;

    protected override void OnCreated()
    {
        Object.Put("Card", new SpriteRenderer(WindowSprites.Card) { Order = Order });
        var size = 0.95f * Math.Min(1, Room / new TextRenderer(word.Text, 0.95f).Width);
        Object.Put("Text", new TextRenderer(word.Text, size) { Order = Order + 1, Colour = Colour.Ink });
    }
}
