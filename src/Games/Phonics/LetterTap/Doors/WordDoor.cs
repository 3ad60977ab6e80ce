using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The first tap sounds its letter and opens it, the second reveals picture and word, later ones say both again.</summary>
sealed class WordDoor(LetterDoors game, DoorPaper paper) : Door(game)
{
    const float SparkSeconds = 0.7f;

    static readonly Vector3 cardPlace = new(0, -0.5f, 0);

    readonly TextRenderer letter = Lettering.In(new Vector2(1.45f, 2.6f), 1.55f, DrawOrder.DoorLetter);
    readonly WordCard card = new(game.Configuration);

    /// <summary>Of what the silhouette hides: its folds, hardly to be seen.</summary>
    readonly SpriteRenderer inkling = new() { Order = DrawOrder.DoorObject + 1 };
    SpriteRenderer objectSprite = null!;
    StageObject picture = null!;

    public Doorway Doorway { get; } = new(paper);

    /// <summary>For a look that shows the letter also above the picture, once the door is open.</summary>
    public TextRenderer? letter_open { get; init; }

    public override Vector2 Middle => Doorway.Inside.Position.AsVector2();

    bool IsRocket => Game.GameType == GameController.GameTypes.Space;

    public Tween Appear()
    {
        Sounds.DoorAppear.Play();
        return Doorway.Appear(IsRocket ? 0.6f : 0.45f);
    }

    public Tween Away(float after)
    {
        DisableDoor();
        card.ScaleTo(0, 0.2f).Eased(Ease.InBack).After(after);
        return Doorway.Away(IsRocket ? 0.8f : 0.55f).After(after).Then(() => Object.IsOn = false);
    }

    /// <summary>Its letter stays unseen until it is spoken.</summary>
    public override void Close()
    {
        base.Close();
        Doorway.Leaf.Shut();
        Load();
        letter.Colour = default;
    }

    public override Beat CallAttention()
    {
        if (ActiveState == State.Opened)
            picture.PunchTurn(12, 0.8f, vibrato: 5);
        if (!IsRocket)
            return base.CallAttention();
        Sounds.DoorOpen.Play();
        Root.JumpTo(Vector2.Zero, 0.5f, 0.5f, local: true).Finally(() => Root.LocalPosition = default);
        return Wait.Seconds(0.3f);
    }

    public override void AnswerHand()
    {
        Sounds.DoorHint.Play();
        Doorway.Leaf.Peek();
    }

    public override void Stir()
    {
        if (ActiveState == State.Closed)
        {
            Doorway.Leaf.Rattle();
            return;
        }
        picture.JumpTo(Vector2.Zero, 0.25f, 0.6f, hops: 2, local: true);
        Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 6, Area = paper.Opening * 0.8f }, Middle);
    }

    protected override Vector2 Build()
    {
        Root.Put("Doorway", Doorway);
        Doorway.Leaf.Face.Put("Letter", letter);
        picture = new StageObject("Shown", Doorway.Inside);
        objectSprite = picture.PutPicture(null, paper.Opening.X * (IsRocket ? 0.86f : 0.95f), DrawOrder.DoorObject);
        objectSprite.Object.Put("Inkling", inkling);
        Doorway.Object.Put("Card", card);
        if (letter_open != null)
            Doorway.Inside.Put("Open letter", letter_open, new Vector2(0, paper.Opening.Y / 3)).Order =
                DrawOrder.DoorWord;
        return new Vector2(3.4f, 5);
    }

    protected override void Load()
    {
        var doorIndex = Game.DoorsInPlay.IndexOf(this);
        var colour =
            doorIndex < Tuning.colorLetterDoor.Length ? Tuning.colorLetterDoor[doorIndex] : Tuning.TextBaseColor;
        (letter.Text, letter.Colour) = (Level.letter, colour);
        if (letter_open != null)
            (letter_open.Text, letter_open.Colour) = (Level.letter, colour);
        objectSprite.AsSilhouette(Tuning.objectInsideColor).Sprite = Curriculum.sprite ?? CommonPaper.Star;
        (inkling.Sprite, inkling.Colour) = (objectSprite.Sprite, Tuning.objectInsideColor with { A = 0.4f });
        (picture.LocalPosition, picture.LocalScale) = (default, new Vector3(Tuning.objectSmallScale));
        card.Object.LocalPosition = cardPlace;
        card.SetWord(Curriculum, Level.letter, Game.ColorCoding ? Curriculum.SkillColor : Tuning.TextBaseColor);
    }

    protected override Story Answer() =>
        ActiveState switch
        {
            State.Closed => Open(),
            State.Opened => Reveal(),
            _ => Repeat(),
        };

    Story Open()
    {
        IsOpening = true;
        Game.AwaitChild();
        Swell(true);
        yield return Wait.Seconds(Math.Max(0.2f, Level.audio.PlayCurriculum()));
        Swell(false);
        yield return Wait.Seconds(0.2f + Tuning.delayBeforeDoorOpen);
        Sounds.DoorOpen.Play();
        Doorway.Open();
        picture.PunchTurn(8, 1.2f, vibrato: 4);
        yield return Wait.Seconds(0.2f);
        (ActiveState, IsOpening) = (State.Opened, false);
        Game.ResetScaffoldingTime();
    }

    Story Reveal()
    {
        Session.ActiveState = Session.State.ObjectAppearing;
        Sounds.WordRevealParticle.Play();
        Particles.Burst(ParticleKind.Stars, Middle);
        TurnPicture();
        StandInLight(true);
        Game.DarkBackground.PoolAt(Middle, 9).ShowDarkBackground();
        Pulse();
        yield return Wait.Seconds(SparkSeconds + 0.5f + Tuning.delayAfterLetterSound);

        Sounds.PicturesPop.Play();
        yield return card.ScaleTo(1, Tuning.timeWordAppear).Eased(Ease.OutBack);
        picture.JumpTo(Vector2.Zero, 0.25f, 0.5f, local: true);
        yield return Wait.Seconds(0.8f);

        card.ScaleTo(1.1f, 0.2f);
        card.LightSound(true);
        yield return Wait.Seconds(Level.audio.PlayCurriculum());
        card.LightSound(false);
        yield return Wait.Seconds(0.8f);

        var step = new Vector2(0, IsRocket ? 0.1f : 0.2f);
        picture.MoveBy(-step, Tuning.CurriculumMoveTogetherTime, local: true).Eased(Ease.OutSine);
        card.MoveBy(step, Tuning.CurriculumMoveTogetherTime, local: true).Eased(Ease.OutSine);
        card.Ripple(after: Tuning.CurriculumMoveTogetherTime);
        yield return Wait.Seconds(1);

        yield return Wait.For(SayWord());
        yield return Wait.Seconds(
            game.completedDoors + 1 == Game.DoorsInPlay.Count ? Tuning.delayAfterLastDoorComplete : 0.5f
        );

        Sounds.DoorComplete.Play();
        Game.Rejoice("wave");
        yield return Game.DarkBackground.HideDarkBackground();
        StandInLight(false);
        ActiveState = State.Appear;
        game.DoorComplete();
    }

    Story Repeat()
    {
        Session.ActiveState = Session.State.WordRepeating;
        Root.ScaleTo(1.1f, 0.2f);
        card.LightSound(true);
        yield return Wait.Seconds(Level.audio.PlayCurriculum() + Tuning.delayAfterLetterSound);
        yield return Wait.For(SayWord());
        Root.ScaleTo(1, 0.2f);
        Game.AwaitChild();
    }

    Story SayWord()
    {
        card.LightWord(true);
        picture.ScaleTo(1.1f, Tuning.CurriculumScaleTime).ThereAndBack();
        card.ScaleTo(1.21f, Tuning.CurriculumScaleTime).Then(card.ScaleTo(1.1f, Tuning.CurriculumScaleTime));
        yield return Wait.Seconds(Math.Max(Curriculum.audio.PlayCurriculum(), Tuning.timeWordAppear));
        card.LightWord(false);
    }

    void Swell(bool isSpoken)
    {
        Root.ScaleTo(isSpoken ? 1.1f : 1, 0.2f);
        letter.ScaleTo(isSpoken ? 1.1f : 1, 0.2f);
        Tuning.Light(letter, isSpoken);
    }

    void TurnPicture() =>
        picture
            .ScaleTo(new Vector2(0, 1.1f), Tuning.timeWordAppear / 3)
            .Eased(Ease.InQuad)
            .Then(() => (objectSprite.Effect, objectSprite.Colour, inkling.Sprite) = (null, Rgba.White, null))
            .Then(picture.ScaleTo(1, Tuning.timeWordAppear).Eased(Ease.OutBack));
}
