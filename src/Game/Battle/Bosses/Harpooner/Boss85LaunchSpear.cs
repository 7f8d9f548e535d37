/*
 * Shows a warning, then takes one spear from the pool for each root and waits until none of them
 * is launched any more. The spears end by themselves; _spears keeps them for that wait and for
 * OnStopped, which breaks those still out, empties the list and shows the loaded look again.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws a fan of spears on ropes, and waits until the last one has broken.</summary>
public sealed class Boss85LaunchSpear : ARoutineAction, IChecked
{
    [Setting("Where the spears leave, one for each of them.", Required = true)] Transform[] _spearRoots = [];
    [Setting("Template of the spears.", Required = true)] SceneObject _spear;
    [Setting("Degrees between the first and the last one.")] float _spreadAngle = 60;
    [Setting] PlayerDamageDealer? _damageDealer;
    [Setting("Again and again while a spear holds the squad.")] PlayerBuffCaster? _buffOverTimeCaster;
    [Setting("As a spear hits.")] PlayerBuffCaster? _buffOnCatchCaster;
    [Setting("When the last one has broken.")] PlayerBuffCaster? _buffOnBreak;
    [Setting("Shows their ways before they leave.")] SceneObject? _warning;
    [Setting("Seconds.")] float _warningTime = 0.8f;
    [Setting("Stays hidden while they are out.")] SceneObject? _loaded;
    [Setting("What happens as the spears leave.")] Calls _onFire = new();

    readonly List<PlayerCatcherSpear> _spears = [];

    public IEnumerable<string> Check()
    {
        // Launch takes this component without a test of its own and relies on the template having
        // it.
        if (_spear.Get<PlayerCatcherSpear>() is null) yield return $"\"{_spear.Name}\" is no PlayerCatcherSpear.";
    }

    protected override IEnumerator<Wait> Work()
    {
        _warning?.Show();
        yield return Wait.StepSeconds(_warningTime);
        _warning?.Hide();
        _loaded?.Hide();
        _onFire.Run();
        for (int i = 0; i < _spearRoots.Length; i++) Launch(_spearRoots[i], i);
        while (_spears.Exists(static spear => spear.Launched)) yield return Wait.Step;
        // Comes however the spears ended, even if none has hit, but not if the action is stopped
        // during the wait.
        _buffOnBreak?.DoJob();
    }

    protected override void OnStopped()
    {
        foreach (var spear in _spears) spear.Break();
        _spears.Clear();
        _warning?.Hide();
        _loaded?.Show();
    }

    void Launch(Transform root, int index)
    {
        // Spreads them evenly about each root's own direction: three spears at 60 degrees get -30,
        // 0 and 30. The cast keeps the fraction, and a single spear goes straight ahead, which
        // avoids dividing by 0.
        float aside = _spearRoots.Length > 1 ? _spreadAngle * ((float)index / (_spearRoots.Length - 1) - 0.5f) : 0;
        var spear = PoolServices.SpawnObject(_spear, root.Position).Object.Get<PlayerCatcherSpear>()!;
        spear.Init(_damageDealer, _buffOverTimeCaster, _buffOnCatchCaster);
        spear.LaunchSpear(root.Forward.Flat().Turned(aside));
        _spears.Add(spear);
    }
}
