using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>One thing is looked for at a time. It is shown on a cart that comes along and carries what was caught.</summary>
public abstract class WishRun : RunGame
{
    // Between the buttons in the upper corners; and from there to where nobody sees it.
    static readonly Vector2 buntingPlace = Screen.Spot(960, -6);
    static readonly Vector2 up = new(0, 2);

    readonly Cart cart;
    readonly SpriteRenderer bunting;
    readonly int each;
    int wish;
    int caught;

    /// <param name="each">So often everything is caught.</param>
    private protected WishRun(LandWithCart land, Plan plan, int each, string paper)
        : base(land, plan, paper) =>
        (cart, bunting, this.each) = (new Cart(land), new SpriteRenderer(land.Bunting) { Order = Runner.Order }, each);

    private protected Cart Cart => cart;

    /// <summary>The wrong answers are dealt out: each wish has its own.</summary>
    public override IEnumerable<Question> Taught => Lesson.Questions.Select(WithOwnOthers);

    /// <summary>One after the other, although all are timed as one.</summary>
    public override Question? AskedNow => base.AskedNow == null || IsDone ? null : Agenda[wish];

    private protected override bool IsDone => wish == Lesson.Questions.Count;

    /// <summary>What may come besides what is looked for now.</summary>
    private protected virtual IReadOnlyList<Item> Others => Taught.ElementAt(wish).Others;

    private protected Item Wanted => Lesson.Questions[Math.Min(wish, Lesson.Questions.Count - 1)].Wanted;

    protected override void Cast()
    {
        base.Cast();
        Put("Cart", cart, Course.Cart - Course.Beyond);
        cart.Touched += () => cart.Say();
        Put("Bunting", bunting, buntingPlace);
    }

    private protected override Story Introduce()
    {
        yield return Wait.For(Wish());
        Sounds.SlideUpGarland.Play();
        bunting.MoveTo(buntingPlace + up, 0.8f).Eased(Ease.InBack);
    }

    /// <summary>It comes back for the feast, at the upper edge of what the camera will show.</summary>
    private protected void HangBunting(Vector2 middle, float size)
    {
        var scale = size / Camera.UsualSize;
        bunting.Sized(scale).Object.Position = new Vector3(middle + (buntingPlace + up) * scale, 0);
        bunting.MoveTo(middle + buntingPlace * scale, 1).Eased(Ease.OutBack);
    }

    private protected Tween BringCart(float seconds) => cart.MoveTo(Course.Cart, seconds).Eased(Ease.OutSine);

    /// <summary>The cart follows the figure to the middle of the stage.</summary>
    private protected Story ComeForwardTogether()
    {
        cart.MoveTo(Course.Middle + Course.Cart - Runner.Home, 2.2f).Eased(Ease.InOutSine);
        yield return Wait.For(ComeForward());
    }

    /// <summary>Shows the next thing, and says it.</summary>
    private protected virtual Story Wish()
    {
        Sounds.MagicParticle.Play();
        cart.Show(Wanted, Pen);
        yield return Say(Sounds.IntroButton);
        yield return cart.Say();
    }

    private protected override Encounter SendOut(Kind kind)
    {
        if (kind == Kind.Hurdle)
            return PutHurdle();
        return kind == Kind.Other && Others is [_, ..] others
            ? PutToken(Chance.Pick(others), Kind.Other)
            : PutToken(Wanted, Kind.Answer);
    }

    private protected override void Keep(Token token, bool isKnown)
    {
        Send(
            token,
            cart.Load,
            () =>
            {
                Sounds.ObjectDroppingIntoBag.Play();
                cart.Take(token.Item, Pen);
            }
        );
        Count();
    }

    private protected override void PutAway(string item, bool isKnown)
    {
        cart.Take(Wanted, Pen);
        Count();
        Tweens.Of(Runner.Object).Complete();
    }

    /// <summary>One more was caught.</summary>
    private protected virtual void Count()
    {
        caught++;
        // The last one is the end, and lets nobody wait for it.
        if (caught >= (wish < Lesson.Questions.Count - 1 ? each : each - 1))
            (caught, wish) = (0, wish + 1);
    }

    private protected override Story GoOn()
    {
        if (cart.Wish != Wanted)
            yield return Wait.For(Wish());
    }

    private protected override Story Explain(Token token)
    {
        yield return Say(Sounds.Distractor2);
        yield return Remind();
    }

    private protected override Beat Remind()
    {
        Sounds.ShapeBackToSack.Play();
        cart.PunchScale(0.12f, 0.6f, vibrato: 4);
        return cart.Say();
    }

    Question WithOwnOthers(Question question, int number)
    {
        var share = question.Others.Count / Lesson.Questions.Count;
        return share == 0 ? question : question with { Others = [.. question.Others.Skip(number * share).Take(share)] };
    }
}
