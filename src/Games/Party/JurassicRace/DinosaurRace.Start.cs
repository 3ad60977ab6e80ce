using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

// The valley, and all that comes before the race.
public sealed partial class DinosaurRace
{
    const float BetweenShimmers = 4;
    const float BeforeCountdown = 3;
    const float EachNumber = 1.2f;

    StageObject volcano = null!;
    StageObject gate = null!;
    int shown;

    void PutValley()
    {
        Put("Sky", new SpriteRenderer(Valley.Sky), Places.Corner).With(Sparkling(Sounds.SFX_Tap));
        PutRow("Clouds", Valley.Clouds, Valley.CloudPitch, nearness: 0.03f);
        volcano = Put("Volcano", new SpriteRenderer(Valley.Volcano), Places.Volcano).With(new Toy(Rumble)).Object;
        PutRow("Hills", Valley.Hills, Valley.Wide, nearness: 0.07f, mirrors: true);
        PutRow("Palms", Valley.Palms, Valley.PalmPitch, nearness: 0.22f);
        PutRow("Bushes", Valley.Bushes, Valley.BushPitch, nearness: 0.5f);
        PutRow("Ground", Valley.Ground, Valley.Wide, nearness: 1, mirrors: true).With(Sparkling(Sounds.SFX_Tap));
        PutRow("Ferns", Valley.Ferns, Valley.FernPitch, nearness: 1.7f, order: Places.InFront + 100);
        Put("Track", track);
        gate = PutGate(Places.Runner + 2.4f);
    }

    EndlessRow PutRow(string name, Sprite picture, float pitch, float nearness, bool mirrors = false, int order = 0) =>
        Put(
            name,
            new EndlessRow(picture, pitch, () => track.Travelled * nearness) { Mirrors = mirrors, Order = order },
            Places.Corner
        );

    StageObject PutGate(float x)
    {
        var gate = track.Mark("Gate", x, Places.Lanes[0]);
        gate.Add(new SpriteRenderer(Finds.Line));
        gate.Put("Banner", new SpriteRenderer(Finds.Gate));
        return gate;
    }

    void Rumble()
    {
        Sounds.SFX_RockMove.Play();
        Particles.Burst(ParticleKind.Dust with { Direction = (60, 120), Speed = (2, 6) }, Places.Crater);
    }

    Story Choose()
    {
        foreach (var racer in racers)
        {
            racer.Role = CueRole.Wanted;
            racer.Touched += () => chosen ??= racer;
        }
        Say(Sounds.Dialogues_ChooseDinosaur);
        var shimmering = StartRoutine(Shimmering());
        yield return LetChoose(Wait.Until(() => chosen != null), ShowOne);
        shimmering.Stop();
        Note(Own.Breed.Name);
        Take(Own);
        racers.ForEach(racer => racer.Role = CueRole.Toy);
        Sounds.Dialogues_ChooseDinosaur.Stop();
    }

    void Take(Racer own) => (chosen, own.Object.Name) = (own, "Own dinosaur");

    Beat ShowOne()
    {
        if (++shown == 2)
            Say(Sounds.Dialogues_ChooseDinosaur);
        return Hand.Tap(racers[shown % racers.Count]);
    }

    Story Shimmering()
    {
        while (true)
        {
            yield return Wait.Seconds(BetweenShimmers);
            foreach (var racer in racers)
            {
                racer.Pulse();
                yield return Wait.Seconds(0.45f);
            }
        }
    }

    // The other two are its rivals. They start from the outer lanes.
    Story LineUp()
    {
        using var closed = InputController.Disabled;
        Sounds.SFX_Woosh.Play();
        Particles.Burst(ParticleKind.Stars, Own.Object.Position.AsVector2() + 2 * Vector2.UnitY);
        Own.ShowBorder();
        yield return Own.Play("wave");
        Own.HideBorder();
        Sounds.SFX_Transition.Play();
        Sounds.SFX_DinoWalk.Play();
        yield return Wait.All([.. racers.Select(racer => racer.StartRoutine(WalkToLine(racer)))]);
        Sounds.SFX_DinoWalk.Stop();

        yield return FlyTilda(Places.Caller);
        yield return Say(Sounds.Dialogues_GetReady);
    }

    int FirstLaneOf(Racer racer) =>
        racer == chosen ? 1
        : racer == Rivals.First() ? 0
        : Places.Last;

    Story WalkToLine(Racer racer)
    {
        var lane = FirstLaneOf(racer);
        racer.Play("trot");
        yield return Wait.All(
            racer.ScaleTo(Places.Size, 1.4f),
            racer.Object.MoveTo(new Vector2(Places.Runner, Places.Lanes[lane]), 1.4f).Eased(Ease.InOutSine)
        );
        racer.Settle(lane);
    }

    // It begins at once for whoever cannot wait.
    Story CountDown()
    {
        Sounds.SFX_Wave.Play();
        Own.Play("wave");
        Own.Pulse();
        var isReady = false;
        Own.Touched += GetReady;
        Own.Role = CueRole.Wanted;
        yield return Wait.Any(Wait.Seconds(BeforeCountdown), Wait.Until(() => isReady));
        Own.Role = CueRole.Toy;
        Own.Touched -= GetReady;

        using (InputController.Disabled)
        {
            Sounds.SFX_SelectionTheme.FadeOut(2.5f);
            Sounds.SFX_Countdown.Play();
            for (var number = 3; number > 0; number--)
                yield return Wait.For(ShowNumber(number));
        }
        Sounds.SFX_Whistle.Play();
        Sounds.SFX_RacerTheme.Play();
        Say(Sounds.Dialogue_Countdown_2);
        Race();
        SendTildaAway();

        void GetReady() => isReady = true;
    }

    void Race()
    {
        track.Pace = Cruising;
        racers.ForEach(racer => racer.Halts = "wonder");
        (Own.Draggable, Own.IsHeard) = (true, true);
        Own.Shifted += MakeRoom;
        foreach (var lane in lanes)
            Own.Object.Add(Cue.Drag(lane, CueRole.Wrong).While(() => IsWrong(lane)));
        Own.Touched += TakeOwn;
        foreach (var rival in Rivals)
            rival.Touched += PointToOwn;
        Spread();

        bool IsWrong(StageObject lane) =>
            InputController.InputAvailable
            && Own.Role == CueRole.Wanted
            && lane != lanes[RightRock.Lane]
            && lane != lanes[Own.Lane];
    }

    Story ShowNumber(int number)
    {
        Sounds.SFX_CountdownScale.Play();
        racers.ForEach(racer => racer.Play("hop"));
        var sign = Put("Number", new SpriteRenderer(Finds.Sign(number)) { Order = Places.InFront + 50 }, Places.Sign);
        sign.Object.LocalScale = default;
        yield return sign.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        yield return Wait.Seconds(EachNumber - 0.5f);
        yield return sign.ScaleTo(0, 0.2f).Eased(Ease.InBack);
        sign.Object.Destroy();
    }

    // "That is not yours: look, here is yours."
    void PointToOwn()
    {
        Sounds.SFX_DestinationHighlight.Play();
        Own.Pulse();
    }

    Tween FlyTilda(Vector2 place, float seconds = 1)
    {
        if (!Sounds.SFX_WingsFlap.IsPlaying())
            Sounds.SFX_WingsFlap.Play();
        Sounds.SFX_AssistantFlyIn.Play();
        tilda.FacesLeft = false;
        return tilda.Object.MoveTo(place, seconds).Eased(Ease.OutSine);
    }

    void SendTildaAway()
    {
        Sounds.SFX_AssistantFlyOut.Play();
        tilda.FacesLeft = false;
        tilda
            .Object.MoveTo(Places.CallerExit, 1)
            .Eased(Ease.InSine)
            .Then(() =>
            {
                Sounds.SFX_WingsFlap.Stop();
                tilda.Object.Position = new Vector3(Places.CallerWings, 0);
            });
    }
}
