/*
 * StartLaser shows the object and starts the warning, and from then on OnStep casts the beam anew
 * in each physics step, so that it follows the barrel. The first cast leaves the barrel; if it
 * ends at something other than the squad, a second one may leave from there. Cast also lays out
 * the visible parts and notes them in _shown, and ShowParts switches the rest off. Burn gets the
 * player only once the warning is over.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A beam that ends at the squad, or leaps off a wall once.</summary>
public sealed class EnemyBounceLaser : AEnemyBeam
{
    /// <summary>World units: half of its width, and how far before a wall it leaps.</summary>
    const float Radius = 0.1f, BeforeWall = 0.2f;

    [Setting("It leaves along its forward axis.", Required = true)] Transform _barrel;
    [Setting("At the barrel.")] SceneObject? _startParticle;
    [Setting("What is seen of it, one world unit long.", Required = true)] Transform _laser1, _laser2;
    [Setting("Where it ends.")] Transform? _contact1, _contact2;
    [Setting("Leaps off walls.")] bool _bounceOnce = true;
    [Setting("World units of each part.")] int _lengthMax = 50;
    [Setting("Layers that it hits, as a mask.")] int _targetLayer = (1 << Layers.Player) | (1 << Layers.Obstacle);
    [Setting("World units above the ground.")] float _height = 0.8f;
    [Setting("Seconds for which only a line is seen.")] float _warning = 1;
    [Setting("The lines, one world unit long.")] Transform? _line1, _line2;
    [Setting] Calls _onStartLaser = new(), _onStopLaser = new();
    [Inject] readonly PlayerCombat _playerCombat;

    readonly List<Transform> _shown = [];

    bool _isOn;
    float _wait;

    public void StartLaser()
    {
        _isOn = true;
        // Starting it again while it is on begins the warning anew.
        _wait = _warning;
        Object.Show();
        _onStartLaser.Run();
    }

    public void StopLaser()
    {
        // A second stop does nothing, so the stop event runs once for each start.
        if (!_isOn) return;
        _isOn = false;
        _onStopLaser.Run();
        // OnStep no longer reaches Burn once it is off, so the wait for the next hit is cleared
        // here.
        Burn(null);
        Object.Hide();
    }

    protected override void OnEnabled()
    {
        // Hides all parts until the first step has placed them; they would otherwise show where
        // they last lay.
        _shown.Clear();
        ShowParts();
        _startParticle?.Hide();
    }

    protected override void OnStep()
    {
        if (!_isOn) return;
        _wait -= GameTime.StepLength;
        // A warning of zero burns from the first step on.
        bool isBurning = _wait <= 0;
        // Lines and beams take the same path, so the warning shows just where the beam would run
        // at that moment.
        var (first, second) = isBurning ? (_laser1, _laser2) : (_line1, _line2);
        _shown.Clear();
        _startParticle?.SetActive(isBurning);
        bool isHit = Cast(_barrel.Position.Flat(), _barrel.Forward.Flat().Normal(), first, isBurning ? _contact1 : null, out var wall);
        // The wall is null when the cast met nothing, so a beam that ends in the open does not
        // leap.
        if (!isHit && _bounceOnce && wall is { } place)
        {
            var way = Vector2.Reflect(_barrel.Forward.Flat().Normal(), place.Normal);
            // Starts a little before the wall, or the circle would touch it again at once. A way
            // of (0.6, 0.8) that meets a wall with normal (-1, 0) at (10, 8) goes on from (9.88,
            // 7.84) along (-0.6, 0.8).
            isHit = Cast(place.Point - _barrel.Forward.Flat().Normal() * BeforeWall, way, second, isBurning ? _contact2 : null, out _);
        }
        ShowParts();
        Burn(isBurning && isHit ? _playerCombat : null);
    }

    /// <param name="wall">Where it ended, if that is not the squad.</param>
    /// <returns>The squad is in it.</returns>
    bool Cast(Vector2 from, Vector2 way, Transform? beam, Transform? contact, out CastHit? wall)
    {
        bool isHit = World.Physics.CircleCast(from, Radius, way, _lengthMax, _targetLayer, out var hit);
        // Without a hit the part is drawn at its full length.
        var end = isHit ? hit.Point : from + way * _lengthMax;
        if (beam is not null)
        {
            Beams.Span(beam, beam, from.At(-_height), end.At(-_height));
            _shown.Add(beam);
        }
        // A contact is shown only where something was hit, and not during the warning, when the
        // caller passes null.
        if (isHit && contact is not null)
        {
            contact.Position = end.At(-_height);
            _shown.Add(contact);
        }
        bool isSquad = isHit && hit.Collider.IsSquad();
        wall = isHit && !isSquad ? hit : null;
        return isSquad;
    }

    /// <summary>What goes on being shown is left alone: sparks would else begin anew with each step, and none would ever fly.</summary>
    void ShowParts()
    {
        foreach (var part in (ReadOnlySpan<Transform?>)[_laser1, _laser2, _line1, _line2, _contact1, _contact2])
            if (part is not null) part.Object.SetActive(_shown.Contains(part));
    }
}
