using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>A beam from above and the line that it burns into the ground. Its end hurts whoever it touches.</summary>
[Partner]
public sealed class RogueLaser() : ADamageOnContact(VehicleConstants.ROGUE)
{
    const int BURN_STACK_BUFF_ID = 78;

    [Setting("What is seen of the beam, one world unit long.")] Transform _beam;
    [Setting("What is seen of the line, one world unit long.")] Transform _line;
    [Setting("Runs along with the trigger.")] Transform _end;
    [Setting("Template of the bursts that run beside it.")] SceneObject _virtualExplodeMovingPrefab;
    [Setting("World units from the line to each of them.")] float _distanceFromMainLine = 1.2f;
    [Setting("World units a second.")] float _speedExplodeMove = 14;
    [Setting("Seconds until they start.")] float _delayTime = 0.1f;

    Vector3 _start, _moveDirection;
    float _length, _untilBursts;

    protected override float DpsMultiply => _kitValues.Of<RogueLaserValues>().DpsMultiply;

    /// <param name="length">World units that it is going to run.</param>
    public void Begin(Vector3 start, Vector3 moveDirection, float length)
    {
        _start = start;
        _moveDirection = moveDirection;
        _length = length;
        _untilBursts = _delayTime;
        Transform.Place(start, Heading.OfUnit(moveDirection));
    }

    /// <param name="way">World units from its start to where it burns now.</param>
    public void Reach(Vector3 source, float way)
    {
        var end = _start + _moveDirection * way;
        _end.Position = end;
        _line.LocalScale = _line.LocalScale with { Z = MathF.Max(0.01f, way) };
        _beam.Place(source, Rotations.Look(end - source, -Vector3.UnitZ));
        _beam.LocalScale = _beam.LocalScale with { Z = Vector3.Distance(source, end) };
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        base.OnTriggerEnter(contact);
        if (!_kitValues.Of<RogueLaserValues>().Burns) return;
        if (contact.Other.TryGetComponent<ICombat>()?.IsDestroyed() == false && contact.Other.TryGetComponent<BuffHolder>() is { } holder)
            holder.AddBuff(BURN_STACK_BUFF_ID, null, holder);
    }

    protected override void OnStep()
    {
        if (_untilBursts <= 0) return;
        _untilBursts -= GameTime.StepLength;
        if (_untilBursts > 0 || !_kitValues.Of<RogueLaserValues>().HasBursts) return;
        var aside = new Vector3(-_moveDirection.Y, _moveDirection.X, 0) * _distanceFromMainLine;
        SpawnVirtualExplode(_start + aside);
        SpawnVirtualExplode(_start - aside);
    }

    void SpawnVirtualExplode(Vector3 position)
    {
        var burst = PoolServices.SpawnObject(_virtualExplodeMovingPrefab, position).Object.Get<VirtualExplodeMoving>()!;
        burst.StartMove(_moveDirection * _speedExplodeMove, _length / _speedExplodeMove);
    }
}

/// <summary>What the passives make of the beams.</summary>
public sealed class RogueLaserValues
{
    /// <summary>Damage of a contact as a share of what the vehicle does in a second.</summary>
    public float DpsMultiply { get; set; }

    /// <summary>The same, of the bursts beside it.</summary>
    public float BurstDpsMultiply { get; set; }

    public bool HasBursts { get; set; }

    public bool Burns { get; set; }
}
