/*
 * Plays one door with a word behind it, as stories that yield while sounds and tweens run. Build
 * puts up the doorway, picture and card, Load dresses them for the word at hand, and Answer then
 * picks a story by ActiveState. Open leads from Closed through Letter to Opened, Reveal from there
 * to Appear, where Repeat takes over. StandOpen jumps straight to the look that Reveal ends with.
 * The stories report back to the game, whose count of completed doors also sets how long Reveal
 * lingers.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The first tap sounds its letter and opens it, the second reveals picture and word, later ones say both again.</summary>
sealed class WordDoor(LetterDoors game, DoorPaper paper) : Door(game)
{
    const float SparkSeconds = 0.7f;

    static readonly Vector3 cardPlace = new(0, -0.5f, 0);

    readonly TextRenderer letter = Lettering.In(new Vector2(1.45f, 2.6f), 1.55f, DrawOrder.DoorLetter);
    readonly WordCard card = new(game.Configuration);
    SpriteRenderer? objectSprite;
    /// <summary>
    /// Holder for the picture: the tweens run on it, so Hide can swap the sprites beneath.
    /// </summary>
    StageObject picture = null!;

    public Doorway Doorway { get; } = paper.Build();

    /// <summary>For a look that shows the letter also above the picture, once the door is open.</summary>
    public TextRenderer? letter_open { get; init; }

    public override Vector2 Middle => Doorway.Inside.Position.AsVector2();

    public Tween Appear()
    {
        Sounds.DoorAppear.Play();
        return Doorway.Appear(Doorway.ComesWithin);
    }

    /// <summary>It was found out at an earlier visit who is behind it.</summary>
    public void StandOpen()
    {
        // Needs a loaded door, as ShowColours works on the sprite that Hide made.
        ActiveState = State.Appear;
        Doorway.Open();
        ShowColours();
        picture.LocalScale = Vector3.One;
        MoveTogether();
        card.ScaleTo(1.1f, Tuning.timeWordAppear).Eased(Ease.OutBack);
    }

    public Tween Away(float after)
    {
        card.ScaleTo(0, 0.2f).Eased(Ease.InBack).After(after);
        return Doorway.Away(Doorway.GoesWithin).After(after).Then(() => Object.IsOn = false);
    }

    /// <summary>Its letter stays unseen until it is spoken.</summary>
    public override void Close()
    {
        base.Close();
        Doorway.Leaf.Shut();
        Load();
        // Load has just given the letter its door colour, so clearing it must come last.
        letter.Colour = default;
    }

    public override Beat CallAttention()
    {
        if (ActiveState == State.Opened)
            picture.PunchTurn(12, 0.8f, vibrato: 5);
        return Doorway.Call(this);
    }

    /// <summary>
    /// TapWithHand passes this as the hand's touch. ActiveState stays as it is, so the door is
    /// still there for the child to open.
    /// </summary>
    public override void AnswerHand()
    {
        Sounds.DoorHint.Play();
        if (ActiveState == State.Closed)
            Doorway.Leaf.Peek();
        else
            Stir();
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
        // Must come first: Doorway.Inside, which the picture and the open letter hang on, is null
        // until the doorway is created.
        Root.Put("Doorway", Doorway);
        Doorway.Leaf.Face.Put("Letter", letter);
        picture = new StageObject("Shown", Doorway.Inside);
        Doorway.Object.Put("Card", card);
        if (letter_open != null)
            Doorway.Inside.Put("Open letter", letter_open, new Vector2(0, paper.Opening.Y / 3)).Order =
                DrawOrder.DoorWord;
        return new Vector2(3.4f, 5.3f);
    }

    protected override void Load()
    {
        // The door has to be in DoorsInPlay by now, as InitLevel sees to before it fills the
        // doors. With three colours set, the door at index 3 takes the normal text colour.
        var doorIndex = Game.DoorsInPlay.IndexOf(this);
        var colour =
            doorIndex < Tuning.colorLetterDoor.Length ? Tuning.colorLetterDoor[doorIndex] : Tuning.TextNormalColor;
        (letter.Text, letter.Colour) = (Level.Wanted.Text, colour);
        if (letter_open != null)
            (letter_open.Text, letter_open.Colour) = (Level.Wanted.Text, colour);
        Hide(Curriculum.Image ?? CommonPaper.Star);
        (picture.LocalPosition, picture.LocalScale) = (default, new Vector3(Tuning.objectSmallScale));
        // MoveTogether shifts card and picture by relative steps, so each load puts them back at
        // their start.
        card.Object.LocalPosition = cardPlace;
        card.SetWord(Curriculum, Level.Wanted.Text, Game.ColorCoding ? Tuning.Skill1Color : Tuning.TextNormalColor);
    }

    protected override Story Answer() =>
        ActiveState switch
        {
            State.Closed => Open(),
            State.Opened => Reveal(),
            _ => Repeat(),
        };

    protected override void Calm()
    {
        card.LightWord(false);
        Root.ScaleTo(1, 0.2f);
    }

    Story Open()
    {
        // NextDoors lists Opened and Closed doors, so the hints pass this one by while its letter
        // sounds.
        ActiveState = State.Letter;
        Swell(true);
        // At least as long as the 0.2 s tweens of Swell, however short the clip.
        yield return Wait.Seconds(Math.Max(0.2f, Level.Wanted.Audio.PlayCurriculum()));
        Swell(false);
        yield return Wait.Seconds(0.2f + Tuning.delayBeforeDoorOpen);
        Sounds.DoorOpen.Play();
        Doorway.Open();
        picture.PunchTurn(8, 1.2f, vibrato: 4);
        yield return Wait.Seconds(0.2f);
        ActiveState = State.Opened;
        game.PresentShadow(this);
    }

    Story Reveal()
    {
        game.NoteFound(this);
        if (Game.DoneBy != Doer.Hand)
            Game.Guide.Praise();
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
        yield return Wait.Seconds(0.4f);
        // Lets the guide finish, so that its praise and the letter's sound do not overlap.
        yield return Game.Guide.Finishes();

        card.ScaleTo(1.1f, 0.2f);
        card.LightSound(true);
        yield return Wait.Seconds(Level.Wanted.Audio.PlayCurriculum());
        card.LightSound(false);
        yield return Wait.Seconds(0.5f);

        MoveTogether();
        card.Ripple(after: Tuning.CurriculumMoveTogetherTime);
        yield return Wait.Seconds(0.7f);

        yield return Wait.For(SayWord());
        // This door is counted by DoorComplete further down, hence the + 1: with four doors and
        // three completed, 3 + 1 = 4 marks the last.
        yield return Wait.Seconds(
            game.completedDoors + 1 == Game.DoorsInPlay.Count ? Tuning.delayAfterLastDoorComplete : 0.5f
        );

        Sounds.DoorComplete.Play();
        Game.Rejoice("wave");
        yield return Game.DarkBackground.HideDarkBackground();
        StandInLight(false);
        // The state has been Opened all through this story; from here on a tap gets Repeat.
        ActiveState = State.Appear;
        game.DoorComplete();
    }

    /// <summary>
    /// Each goes the same distance: with an Approach of 0.3 the picture sinks from 0 to -0.3 and
    /// the card rises from -0.5 to -0.2.
    /// </summary>
    void MoveTogether()
    {
        var step = new Vector2(0, paper.Approach);
        picture.MoveBy(-step, Tuning.CurriculumMoveTogetherTime, local: true).Eased(Ease.OutSine);
        card.MoveBy(step, Tuning.CurriculumMoveTogetherTime, local: true).Eased(Ease.OutSine);
    }

    Story Repeat()
    {
        if (!Guide.MayRead)
        {
            Stir();
            yield break;
        }
        Root.ScaleTo(1.1f, 0.2f);
        card.LightSound(true);
        yield return Wait.Seconds(Level.Wanted.Audio.PlayCurriculum() + Tuning.delayAfterLetterSound);
        yield return Wait.For(SayWord());
        Calm();
    }

    // Of its folds a little can be seen all the same.
    void Hide(Sprite shown)
    {
        objectSprite?.Object.Parent!.Destroy();
        objectSprite = picture
            .PutPicture(shown, paper.Opening.X * paper.PictureShare, DrawOrder.DoorObject)
            .AsSilhouette(Tuning.objectInsideColor);
        // A faint copy at order 7, over the silhouette at 6 and still behind the leaf's cover at
        // 10.
        objectSprite.Object.Put(
            "Inkling",
            new SpriteRenderer(shown)
            {
                Order = DrawOrder.DoorObject + 1,
                Colour = Tuning.objectInsideColor with { A = 0.4f },
            }
        );
    }

    Story SayWord()
    {
        card.LightWord(true);
        picture.ScaleTo(1.1f, Tuning.CurriculumScaleTime).ThereAndBack();
        card.ScaleTo(1.21f, Tuning.CurriculumScaleTime).Then(card.ScaleTo(1.1f, Tuning.CurriculumScaleTime));
        // A short clip still leaves the word lit for timeWordAppear.
        yield return Wait.Seconds(Math.Max(Curriculum.Audio.PlayCurriculum(), Tuning.timeWordAppear));
        card.LightWord(false);
    }

    /// <summary>
    /// The letter hangs under Root, so both scales multiply: 1.1 × 1.1 = 1.21.
    /// </summary>
    void Swell(bool isSpoken)
    {
        Root.ScaleTo(isSpoken ? 1.1f : 1, 0.2f);
        letter.ScaleTo(isSpoken ? 1.1f : 1, 0.2f);
        Tuning.Highlight(letter, isSpoken);
    }

    /// <summary>
    /// The silhouette gives way to the colours at the moment the picture has no width, so the
    /// change goes unseen.
    /// </summary>
    void TurnPicture() =>
        picture
            .ScaleTo(new Vector2(0, 1.1f), Tuning.timeWordAppear / 3)
            .Eased(Ease.InQuad)
            .Then(ShowColours)
            .Then(picture.ScaleTo(1, Tuning.timeWordAppear).Eased(Ease.OutBack));

    /// <summary>
    /// Once for each Hide: the inkling it destroys has to be there.
    /// </summary>
    void ShowColours()
    {
        (objectSprite!.Effect, objectSprite.Colour) = (null, Rgba.White);
        objectSprite.Object.Child("Inkling")!.Destroy();
    }
}
