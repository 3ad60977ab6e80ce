/*
 * A box that collects the cards of one kind and shows them in a window when tapped. Keep takes a
 * card over, and Arrange places all cards anew, by the rim or in the window, depending on IsOpen.
 * A tap starts the routine Show, which opens the window and closes it after a while; Shut stops
 * that routine early, and both end in Close. The box is created below the stage, so ComeUp has to
 * bring it up before it can be seen.
 */
using Sounds = Corvanta.Games.Animals.GiraffesGame.GiraffesAudioDB;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>The box for one kind. Tapped, it shows what it holds.</summary>
sealed class CategoryBox(int side, Kind kind, IEnumerable<Sprite> signs) : Component
{
    const float Hidden = 3.5f;
    const float OpenSeconds = 4;
    const float BetweenHops = 0.16f;
    const int InRow = 3;

    // Behind the front, and before the window.
    const int InBox = Treetop.BoxOrder + 1;
    /// <summary>
    /// Above the panel at 20, as InBox is below the front at 10. A card also uses the two orders
    /// above its own for print and word, so keep room for three.
    /// </summary>
    const int InWindow = Treetop.BoxOrder + 31;
    const float SizeInBox = 0.8f;
    const float SizeInWindow = 1.35f;
    const float NameSize = 0.3f;
    const float NameWidth = 1.7f;

    // From the foot of the box.
    static readonly Vector2 mouth = new(0, 1.55f);
    static readonly Vector2 panelFoot = new(0, 1.9f);

    readonly List<Card> cards = [];
    readonly Springy spring = new();
    readonly SoundSource voice = new();
    SpriteRenderer panel = null!;
    Routine? showing;

    public Action<CategoryBox>? Tapped { get; init; }

    public Kind Kind => kind;

    public bool IsEmpty => cards.Count == 0;

    /// <summary>Its window shows what it holds.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>
    /// Reckoned from where the box is now, so it is only the final place once ComeUp has finished.
    /// </summary>
    public Vector2 Opening => Object.Position.AsVector2() + mouth;

    /// <summary>Somebody stands right behind it, whom its window would hide.</summary>
    public bool HasCompany
    {
        get;
        set
        {
            // Any assignment shuts the window, even one of false. While this is true, Tap doesn't
            // open it.
            field = value;
            Shut();
        }
    }

    /// <summary>This is where it belongs.</summary>
    public void Call()
    {
        Sounds.BoxCalls.Play();
        spring.Nudge();
        Particles.Burst(ParticleKind.Stars, Opening);
    }

    public void Keep(Card card)
    {
        // From here on the card moves along with the box.
        card.Object.SetParent(Object);
        cards.Add(card);
        // The whole row, since each place depends on how many cards there are.
        Arrange();
        spring.Nudge();
    }

    /// <summary>Closes its window. Answers whether that was open.</summary>
    public bool Shut()
    {
        // Also the case if it was never opened or has closed by itself.
        if (showing is not { IsRunning: true })
            return false;
        // Stopped first, or the routine would go on to close the window a second time.
        showing.Stop();
        Close();
        return true;
    }

    /// <summary>All that it holds hops for joy, one after the other.</summary>
    public Story Cheer()
    {
        spring.Nudge();
        // No card may be kept while this runs: a list that changes during a foreach makes it
        // throw. Three cards take 0.48 seconds, and the pause after them 0.4.
        foreach (var card in cards)
        {
            Sounds.BoxTap.Play();
            card.JumpUp(0.9f, 0.45f);
            yield return Wait.Seconds(BetweenHops);
        }
        yield return Wait.Seconds(0.4f);
    }

    /// <summary>It has waited below the stage.</summary>
    public Beat ComeUp() => Object.MoveBy(new Vector2(0, Hidden), 0.5f).Eased(Ease.OutBack);

    /// <summary>
    /// Moves by the same distance as ComeUp, not to a fixed place, so the two must be called in
    /// turn.
    /// </summary>
    public Beat GoDown() => Object.MoveBy(new Vector2(0, -Hidden), 0.4f).Eased(Ease.InBack);

    protected override void OnCreated()
    {
        Object.Position -= new Vector3(0, Hidden, 0);
        Object.Add(voice);
        Object.Add(spring);
        Object.Put("Back", new SpriteRenderer(Treetop.Backs[side]) { Order = Treetop.BoxOrder });
        var front = Object.Put("Front", new SpriteRenderer(Treetop.Fronts[side]) { Order = Treetop.BoxOrder + 10 });
        // Long names are shrunk to fit, short ones are not enlarged. A name that measures 2.04 at
        // full size gets 1.7 / 2.04 of 0.3, which is 0.25.
        var size = NameSize * Math.Min(1, NameWidth / new TextRenderer(kind.Name, NameSize).Width);
        var name = new TextRenderer(kind.Name, size) { Order = Treetop.BoxOrder + 12, Colour = Colour.Ink };
        front.Object.Put("Name", name, new Vector2(0, 0.3f));
        var pictures = signs.ToList();
        foreach (var (i, picture) in pictures.Index())
        {
            var sign = new StageObject("Sign", front.Object);
            sign.LocalPosition = new Vector3(i.CenterAlign(pictures.Count) * 0.62f, 0.9f + i % 2 * 0.08f, 0);
            sign.PutPrint(picture, 0.66f, Treetop.BoxOrder + 11);
        }
        front.Object.Add(new Toy(Tap));
        panel = Object.Put("Panel", new SpriteRenderer(Treetop.Panel) { Order = Treetop.BoxOrder + 20 }, panelFoot);
        // Scaled to nothing, so it can't be seen until Show lets it grow.
        panel.Object.LocalScale = default;
    }

    void Tap()
    {
        Sounds.BoxTap.Play();
        // Called before HasCompany is read, so whoever listens can still decide whether the window
        // opens.
        Tapped?.Invoke(this);
        // Shut answers true if it has just closed the window, so a second tap closes and doesn't
        // open again.
        if (!HasCompany && !Shut())
            showing = StartRoutine(Show(isNamed: Guide.MayAnswer));
    }

    Story Show(bool isNamed)
    {
        if (isNamed && !Ducking.IsAnyoneHeard())
            voice.Play(kind.Box);
        // An empty box may still say its name, but its window stays closed.
        if (IsEmpty)
        {
            Sounds.EmptyPlace.Play();
            yield break;
        }
        Sounds.BoxCalls.Play();
        panel.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        // Set before Arrange, which reads it to choose between rim and window.
        IsOpen = true;
        Arrange();
        yield return Wait.Seconds(OpenSeconds);
        Close();
    }

    void Close()
    {
        Sounds.BoxCloses.Play();
        panel.ScaleTo(0, 0.25f);
        IsOpen = false;
        Arrange();
    }

    // They look out over the rim, or hang in the window while that is open.
    void Arrange()
    {
        foreach (var (i, card) in cards.Index())
        {
            card.Order = IsOpen ? InWindow : InBox;
            if (IsOpen)
            {
                card.JumpTo(Shown(i), 0.6f, 0.35f);
                // More than one row needs smaller cards.
                card.ScaleTo(cards.Count > InRow ? 1 : SizeInWindow, 0.35f);
                continue;
            }
            card.MoveTo(Opening + new Vector2(i.CenterAlign(cards.Count) * 0.55f, i % 2 * 0.12f), 0.25f);
            card.ScaleTo(SizeInBox, 0.25f);
            card.TurnTo(-7 * i.CenterAlign(cards.Count), 0.25f);
        }
    }

    Vector2 Shown(int place)
    {
        // Rounded up: seven cards make (7 + 2) / 3 = 3 rows.
        var rows = (cards.Count + InRow - 1) / InRow;
        var (row, column) = (place / InRow, place % InRow);
        // The last row may be shorter and is centred by itself: with seven cards the third row
        // holds 7 - 6 = 1. Row 0 is the uppermost.
        var inRow = Math.Min(InRow, cards.Count - row * InRow);
        return Object.Position.AsVector2()
            + panelFoot
            + new Vector2(column.CenterAlign(inRow) * 1.75f, 1.6f - row.CenterAlign(rows) * 1.4f);
    }
}
