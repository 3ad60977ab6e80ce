using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

// On the stage: she is woken, fed and shaken.
public partial class GameMyReved
{
    const string Shaken = "Shaken";
    const float BeforeCards = 3.5f;
    const float MouthReach = 2.6f;
    const int SwingsOfShake = 3;
    const int Shakes = 3;

    TextRenderer? count;
    int eaten;

    static readonly Vector2 mouth = Screen.Spot(960, 760);
    static readonly Vector2 aboveHead = Screen.Spot(960, 220);

    static readonly Vector2[] cardPlaces =
    [
        Screen.Spot(370, 300),
        Screen.Spot(1550, 300),
        Screen.Spot(200, 610),
        Screen.Spot(1720, 610),
        Screen.Spot(330, 920),
        Screen.Spot(1580, 920),
    ];

    protected override Story Introduce()
    {
        if (IsOpenAlready)
            yield break;
        yield return ShowFuePellix(Sounds.pellixFUE);
        UpdateFueStatus();
    }

    SpriteRenderer PutNightcapOn() =>
        reved.Pin("cap").Put("Nightcap", new SpriteRenderer(BookParts.Nightcap) { Order = reved.Order + 1 });

    bool HasEaten(Item word) => HasDone($"Eaten {word.Text}");

    // Who lets her sleep hears her snore.
    Story WakeUp(SpriteRenderer cap)
    {
        Sounds.snoring.Play();
        task = () => Say(Sounds.pellixFUE);
        yield return Offer(body.Tap(), () => Hand.Tap(body));
        FallSilent();
        Hand.Hide();
        body.Role = CueRole.Toy;
        Sounds.snoring.Stop();
        Sounds.wakeup.Play();
        cap.TurnBy(-300, 1.1f);
        cap.JumpTo(carpet + new Vector2(-5, -2.6f), 2, 1.1f).Then(cap.Object.Destroy);
        yield return reved.Play("wake");
    }

    Story SwallowWords()
    {
        if (eaten == Level.Questions.Count)
            yield break;
        // Once there is a word in her, her pages are no longer empty.
        var greeting = Say(eaten == 0 ? Sounds.hello : Sounds.still_hungry);
        yield return Wait.Seconds(BeforeCards);
        Sounds.card_appear.Play();
        var cards = new List<Card>();
        cards.AddRange(Level.Questions.Where(question => !HasEaten(question.Wanted)).Select(DropCard));
        yield return Wait.Seconds(1);
        yield return greeting;
        task = () => Say(Sounds.feed_me);
        while (cards.Count > 0)
        {
            var left = cards.Count;
            yield return Offer(Wait.Until(() => cards.Count < left), () => Hand.Drag(cards[0], mouth));
            if (cards.Count is 4 or 2)
                Say(Sounds.more);
        }
        yield return Wait.Seconds(0.8f);

        Card DropCard(WordPair question, int number)
        {
            var place = cardPlaces[number % cardPlaces.Length];
            var card = Put("Word", new Card(question.Wanted, BookParts.WordCard) { DropTarget = body.Object }, place);
            card.Show(0.46f, 1);
            card.OriginalPosition = new Vector3(place, 0);
            card.Object.Put("Thread", new SpriteRenderer(BookParts.Thread) { Order = -1 }, new(0, 0.9f));
            // The strings of the lower ones are behind those above.
            card.Object.Need<SortingGroup>().Order -= number;
            card.Object.Position += new Vector3(0, 9, 0);
            card.MoveYTo(place.Y, 0.7f).Eased(Ease.OutBack).After(0.15f * number);
            card.Taken = () =>
            {
                Sounds.book_open.Play();
                reved.Play("ahh");
            };
            card.LetGo = each =>
            {
                var isEaten = Vector2.Distance(each.Place, mouth) < MouthReach;
                if (isEaten)
                {
                    cards.Remove(each);
                    Note($"Eaten {each.Means.Text}");
                    StartRoutine(Swallow(each));
                }
                else
                    reved.Play("swallow");
                return isEaten;
            };
            return card;
        }
    }

    Story Swallow(Card card)
    {
        Sounds.card_go_inside.Play();
        card.TurnBy(20, 0.3f);
        yield return Wait.All(card.MoveTo(mouth, 0.3f).Eased(Ease.InQuad), card.ScaleTo(0.1f, 0.3f).Eased(Ease.InQuad));
        card.Object.Destroy();
        Sounds.gulp.Play();
        reved.Play("swallow");
        StickOn(card.Means);
    }

    // What she has eaten is to be seen on her cover, in a row along its lower edge.
    void StickOn(Item word)
    {
        var place = new Vector2(-0.56f + 0.255f * eaten++, 0.2f);
        var sticker = reved.Pin("body").Put("Sticker", new SortingGroup { Order = reved.Order + 1 }, place);
        sticker.Object.PutItem(word, 0.24f);
        sticker.PunchScale(0.8f, 0.6f, vibrato: 3);
    }

    // The words rattle in her, and look out at the top.
    Story GetShaken()
    {
        var swings = 0;
        body.Swung = () =>
        {
            // What the hand shows is a whole shake.
            swings += DoneBy == Doer.Hand ? SwingsOfShake : 1;
            Sounds.rattle.Play();
            StartRoutine(LookOut(Chance.Pick(Level.Questions).Wanted));
            if (swings % SwingsOfShake == 0)
            {
                Sounds.giggle.Play();
                reved.Play("surprise");
                Count(swings / SwingsOfShake);
            }
        };
        body.MayBeShaken();
        reved.Play("cheer");
        yield return Wait.Any(Say(Sounds.book_move), Wait.Until(() => swings > 0));
        reved.Play("idle");
        task = () => Say(Sounds.shaking);
        yield return Offer(Wait.Until(() => swings >= SwingsOfShake * Shakes), () => Hand.Drag(body, body.Next));
        Note(Shaken);
        body.ComeToRest();
        Particles.Burst(ParticleKind.Confetti, mouth + new Vector2(0, 2.5f));
        yield return reved.Play("surprise");
    }

    // One, two, three: over her head, while she giggles.
    void Count(int shake)
    {
        count.OrNone()?.Object.Destroy();
        count = Put(
            "Count",
            new TextRenderer($"{shake}", 2.2f)
            {
                Order = 14,
                Colour = Colour.Coral,
                OutlineColour = Colour.Cream,
                OutlineWidth = 0.1f,
            },
            aboveHead
        );
        count.PunchScale(0.4f, 0.6f, vibrato: 4);
        count.ScaleTo(0, 0.25f).Eased(Ease.InBack).After(1.2f);
    }

    Story LookOut(Item word)
    {
        var start = body.Object.Position.AsVector2() + new Vector2(Chance.Range(-0.8f, 0.8f), 4.6f);
        var text = Put("Word", new TextRenderer(word.Text, 0.7f) { Order = 15, Colour = Chance.Pick(inks) }, start);
        text.TurnTo(Chance.Range(-40f, 40), 0.8f);
        yield return text.JumpTo(start + new Vector2(Chance.Range(-1.4f, 1.4f), -0.8f), Chance.Range(1.6f, 2.6f), 0.8f);
        text.Object.Destroy();
    }

    static readonly Rgba[] inks = [Colour.Coral, Colour.Teal, Colour.Plum, Colour.Moss];
}
