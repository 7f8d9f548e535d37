using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>
/// The pad from which freed prisoners go home. The squad brings them, a helicopter lands, takes them in and flies off. Who comes
/// while it leaves waits for the next one.
/// </summary>
public sealed class RescueHelicopter : Component
{
    /// <summary>Seconds: of the way in, from the first to the last who gets in, of each one's way, and before it rises.</summary>
    const float Arrival = 1.5f, Boarding = 0.2f, WayIn = 0.75f, Rest = 1.25f;

    /// <summary>The share of the flight time that it takes to sink and to rise.</summary>
    const float ClimbShare = 0.15f;

    [Setting("Hidden until it is called.")] BezierMove _helicopter;
    [Setting("The part of it that turns.")] Transform _rotateBody;
    [Setting("Dust below its rotors.")] SceneObject _helicopterLandingEffect;
    [Setting("World units over the pad.")] float _takeOffHeight = 6;
    [Setting("World units on the ground, from the side and from behind.")] float _distanceFromBase = 15;
    [Setting("Seconds.")] float _takeOffDuration = 4;
    [Setting("Who waits beside the pad.")] SceneObject _prisonerPrefab;
    [Setting("Shown over the pad while somebody can be brought.")] SceneObject _pointer;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly List<Prisoner> _waiting = [];
    bool _isTakingOff;

    protected override void OnCreated()
    {
        _helicopter.Object.Hide();
        _pointer.Hide();
        _signalBus.Subscribe<GotPOWSignal>(() => Later(Wait.NextPlayedFrame, ShowPointer));
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.IsSquad()) return;
        int brought = LevelManager.Instance.FlyOutPOWs();
        if (brought < 1) return;
        _pointer.Hide();
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(ScriptLocalization.pow_flies_home, Transform.Position, DamageType.RescuePrisoner);
        LineUp(brought);
        if (!_isTakingOff) StartRoutine(FlyOut());
    }

    void ShowPointer() => _pointer.SetActive(LevelManager.Instance.GetNonValidatedPOWs > 0);

    /// <summary>In a row between the squad and the pad.</summary>
    void LineUp(int count)
    {
        var squad = _playerTransform.Squad.Position.WithZ(0);
        var way = (Transform.Position - squad).WithZ(0).Normal();
        var aside = new Vector3(way.Y, -way.X, 0);
        var places = new Vector3[count];
        for (int i = 0; i < count; i++)
        {
            places[i] = squad + way * 2 + aside * i;
            var prisoner = PoolServices.SpawnObject(_prisonerPrefab, places[i]).Object.Get<Prisoner>()!;
            prisoner.AsMovedOut();
            _waiting.Add(prisoner);
        }
        _signalBus.Fire(new RescueStarUXSignal { SpawnStarPositions = places });
    }

    IEnumerator<Wait> FlyOut()
    {
        _isTakingOff = true;
        var craft = _helicopter.Transform;
        float climb = _takeOffDuration * ClimbShare;
        while (_waiting.Count > 0)
        {
            Call();
            craft.MoveTo(Transform.Position.WithZ(-_takeOffHeight), Arrival);
            yield return Wait.Seconds(Arrival);
            AudioManager.Play2DSfx("pow_thx");
            _helicopterLandingEffect.Show();
            craft.MoveTo(Axis.Z, 0, climb);
            yield return Wait.Seconds(climb);
            for (int i = 0, count = _waiting.Count; i < count; i++)
            {
                Board(_waiting[0]);
                yield return Wait.Seconds(Boarding / count);
            }
            yield return Wait.Seconds(Rest);
            craft.MoveTo(Axis.Z, -_takeOffHeight, climb);
            yield return Wait.Seconds(climb);
            _helicopterLandingEffect.Hide();
            _helicopter.Move();
            yield return Wait.Seconds(_helicopter.GetTotalTime);
            _helicopter.Object.Hide();
        }
        _isTakingOff = false;
    }

    /// <summary>It comes from behind, over the side of the road on which the pad lies.</summary>
    void Call()
    {
        float side = World.Scenes.FindFirst<LevelGate>() is { } gate && Transform.Position.X < gate.Transform.Position.X ? -1 : 1;
        _helicopter.Transform.Position = Transform.Position + new Vector3(side * _distanceFromBase, -_distanceFromBase, -_takeOffHeight);
        Heading.SnapTo(_rotateBody, Transform.Position);
        _helicopter.Object.Show();
        AudioManager.Play2DSfx("helicopter_idle");
    }

    void Board(Prisoner prisoner)
    {
        _waiting.Remove(prisoner);
        prisoner.MoveToPosition(Transform.Position, WayIn, prisoner.DeSpawn);
    }
}
