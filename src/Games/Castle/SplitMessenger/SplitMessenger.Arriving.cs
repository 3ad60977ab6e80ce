using Sounds = Corvanta.Games.Castle.SplitMessengerGame.SplitMessengerAudioDB;

namespace Corvanta.Games.Castle.SplitMessengerGame;

// At the other court, the pieces are put in order again, and the queens understand each other at last.
public sealed partial class SplitMessenger
{
    readonly List<Gap> gaps = [];

    Story PutTogether()
    {
        using (InputController.Disabled)
        {
            adaeze.Play("listen");
            if (gaps is [])
            {
                yield return Say(Sounds.QueenHorseEnterB);
                foreach (var i in Enumerable.Range(0, tiles.Count))
                {
                    Sounds.PopUp.Play();
                    PutGap(i).Pulse();
                    yield return Wait.Seconds(0.12f);
                }
                horses.ForEach(HoldOut);
            }
            tiles.ForEach(tile => tile.Landed = Place);
            adaeze.Play("shrug");
            yield return Say(Sounds.PlaceMessage_ScaffoldingB, insteadOf: Moment.Task);
            yield return Wait.For(TellMessage());
            Point();
        }
        // Here only the second queen can be heard.
        Guide.IsHeldBack = true;
        yield return Offer(Wait.Until(() => gaps.TrueForAll(gap => gap.IsRight)), AskForRest, ShowGap);
        Guide.IsHeldBack = false;
    }

    Gap PutGap(int number)
    {
        var gap = new Gap(tiles[number].Item, Court.Gap, Court.ShiningGap, order: 7, Court.Letter);
        gaps.Add(Put(GapOf(number), gap, road.OnBanner(number, tiles.Count)).Sized(Court.TileSize));
        gap.Touched += ShowWhoHasPieces;
        return gap;
    }

    static string GapOf(int number) => $"Gap {number}";

    // It keeps its piece on its back, but the child may take it.
    void HoldOut(Horse horse)
    {
        var tile = horse.Tile!;
        horse.Carried = tile;
        horse.Touched = Neigh;
        tile.Touched = _ => Hush();
        tile.LetGo = GoBack;
        tile.Landed = null;
        tile.Strayed = null;
        tile.IsEager = false;
        tile.Draggable = true;
        tile.SlotLayer = 0;
        tile.StayWith(horse.Saddle.Object);
        horse.Saddle.SlotActive = false;
    }

    Gap? GapFor(Card tile) => gaps.Find(gap => gap.IsFree && tile.Says(gap.Part));

    void Point()
    {
        foreach (var tile in tiles)
            tile.Suits(GapFor(tile), isRight: true);
    }

    static void GoBack(Piece tile)
    {
        if (tile.Place == null && tile.Object.Position.AsVector2() != tile.Home)
            Sounds.Return.Play();
    }

    void Place(Piece tile)
    {
        var gap = (Gap)tile.Place!;
        Sounds.LockedInBoard.Play();
        if (gap.IsRight)
        {
            Hit();
            Note(gap.Object.Name);
            if (gaps.TrueForAll(each => each.IsRight))
            {
                Right();
                Settings.SetInt(NextWay, road.LeadsLeft ? 0 : 1);
            }
            tile.Draggable = false;
            Sounds.Correct.Play();
            Particles.Burst(ParticleKind.Sparkles, gap.Middle);
            gap.Keep();
            horses.Find(horse => horse.Carried == tile)!.Play("happy");
            Point();
        }
        else
            StartRoutine(SendBack(tile));
    }

    Story SendBack(Piece tile)
    {
        var gap = tile.Place!;
        Miss(isTold: false);
        adaeze.Play("shrug");
        yield return Wait.For(tile.Refuse(Sounds.Return));
        Point();
        // The child may have gone on meanwhile.
        if (gap.IsFree && !Piece.IsAnyHeld)
            reminding = StartRoutine(Spell());
    }

    // Until the child takes a piece.
    Story Spell()
    {
        foreach (var gap in gaps)
        {
            gap.Pulse();
            if (gap.IsFree && MissesNow > 1)
                gap.Tell(stays: MissesNow > 2);
            yield return gap.Part.Audio.PlayInTurn();
        }
    }

    // A tap on the banner leads to the horses.
    void ShowWhoHasPieces()
    {
        Sounds.Tap.Play();
        if (InputController.InputAvailable && !Ducking.IsAnyoneHeard())
            PulseCarried();
    }

    Beat AskForRest()
    {
        Plead();
        return Wait.Seconds(1.5f);
    }

    Routine PulseCarried() => StartRoutine(Free.PulseInTurn(Sounds.ScaleUp));

    Routine ShowGap() =>
        StartRoutine(
            gaps.Find(gap => gap.IsFree) is { } gap && Free.FirstOrDefault(tile => tile.Says(gap.Part)) is { } next
                ? next.ShownBy(Hand, gap)
                : Free.PulseInTurn(Sounds.ScaleUp)
        );

    // She reads the whole message, and the other queen comes on horseback to hear it with her.
    Story Understand()
    {
        var horse = new Horse(HorsePuppet.All[2], order: 50, road.LeadsLeft);
        using (InputController.Disabled)
        {
            yield return Guide.Finishes();
            Sounds.VictoryDelivery.Play();
            foreach (var tile in tiles)
                yield return tile.Speak();
            adaeze.Play("surprise");
            yield return Sounds.Ooh.Play();
            yield return Wait.For(ShowMessage());
            yield return Wait.For(RideOver(horse));
        }
        // Nothing is missing any more. Whoever of them is tapped, off they go.
        gaps.Clear();
        Guide.Note(Moment.Done);
        var presses = Input.Presses;
        yield return Wait.Any(Wait.Until(() => Input.Presses != presses), Encore.IsOver(horse));
        yield return Wait.For(RideOff(horse));
    }

    Story ShowMessage()
    {
        Sounds.SlideDown.Play();
        gaps.ForEach(gap => gap.MoveBy(new Vector2(0, 5), 0.7f).Eased(Ease.InBack));
        var card = Put("Message", new SpriteRenderer(Court.Card) { Order = 40 }, road.CardPlace + 7 * Vector2.UnitY);
        var hasPicture = Message.Wanted.Image != null;
        if (hasPicture)
            new StageObject("Picture", card.Object) { LocalPosition = new Vector3(-2.3f, 0, 0) }.PutPrint(
                Message.Wanted.Image,
                size: 1.9f,
                order: 41
            );
        var words = new Lettering(colours, 1.3f, new Vector2(hasPicture ? 4.2f : 6.2f, 1.6f));
        card.Object.Put("Words", words, new Vector2(hasPicture ? 1.2f : 0, 0)).Order = 41;
        words.Write(Message.Wanted.Text, taught: "");
        Sounds.FlagUp.Play();
        yield return card.MoveTo(road.CardPlace, 0.8f).Eased(Ease.OutBack);
        adaeze.Play("call");
        yield return words.Read(Message.Wanted.Audio);
    }

    Story RideOver(Horse horse)
    {
        Sounds.BGM.FadeOut(0.7f);
        Sounds.Victory.Play();
        Sounds.HorseRun.Play();
        Put("Royal horse", horse, road.Arrival).Sized(0.9f);
        var rider = new Actor(QueenPuppet.Rosalind) { Order = 51, HasShadow = false };
        horse.Paper.Pin("body").Put("Rider", rider.SpeaksAs("Rosalind"), Road.OnHorseback).Sized(0.95f);
        horse.Saddle.Object.IsOn = false;
        rider.Play("ride");
        yield return horse.GallopTo(road.Meeting, 2.2f);
        Sounds.HorseRun.FadeOut(0.3f);
        Sounds.SFX_TiresScreech.Play();
        horse.Play("proud");
        yield return Say(IsSentence ? Sounds.Ending01 : Sounds.Ending01B);
        yield return Say(IsSentence ? Sounds.Ending02 : Sounds.Ending02B, insteadOf: Moment.Right);

        Sounds.Firework.Play();
        Sounds.MenDancing.Play();
        rider.Play("dance");
        adaeze.Play("dance");
        Sounds.QueenEnding1.Play();
        for (var i = 0; i < 6; i++)
        {
            Particles.Burst(i % 2 == 0 ? ParticleKind.Stars : ParticleKind.Confetti, road.Firework(i));
            horses[i % horses.Count].Play("happy");
            yield return Wait.Seconds(0.6f);
            if (i == 2)
                Sounds.QueenEnding2.Play();
        }

        // Whoever is so near needs no messenger: out of the window, and onto the horse.
        rider.Play("ride");
        rider.MoveBy(new Vector2(-0.55f, 0), 0.6f, local: true);
        adaeze.Object.SetParent(horse.Paper.Pin("body"));
        (adaeze.Order, adaeze.HasShadow) = (52, false);
        // On a horse that faces left she is mirrored, and stays so.
        adaeze.ScaleTo(0.95f * new Vector2(Math.Sign(adaeze.Object.LocalScale.X), 1), 0.8f);
        yield return adaeze.JumpTo(Road.OnHorseback + 0.75f * Vector2.UnitX, 1.6f, 0.8f, local: true);
        adaeze.Play("ride");
        horse.PunchScale(new Vector2(0.05f, -0.1f), 0.5f, vibrato: 5);
    }

    // When the child says so.
    Story RideOff(Horse horse)
    {
        Sounds.HorseRun.Play();
        horse.GallopTo(road.BeyondCourt, 4);
        yield return Wait.Seconds(0.7f);
        snail.Race(road.BeyondCourt);
        yield return Guide.Say(Moment.Done);
        Sounds.HorseRun.FadeOut(0.3f);
    }
}
