/*
 * The base class moves this object, and the places below it move and turn along. In each step the
 * members are then told to follow, each with the place of the same index. Members may be destroyed
 * on the way, so each call first asks whether they are alive.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Leads a formation along a curve. Its places are objects below it; each member follows its own.</summary>
public sealed class MultipleObjectsBezierMove : ABezierMovement, IChecked
{
    [Setting("The members.", Required = true)] ObjectInMovement[] objects = [];
    [Setting("The places of the members, in the same order.", Required = true)] Transform[] _cacheTrans = [];
    [Setting("A mark that is shown while they move.")] SceneObject? _spawnPoint;

    public IEnumerable<string> Check()
    {
        if (objects.Length != _cacheTrans.Length) yield return $"{objects.Length} members have {_cacheTrans.Length} places; each needs one.";
    }

    protected override void OnCreated() => _spawnPoint?.Hide();

    protected override void OnInit()
    {
        _spawnPoint?.Show();
        for (int i = 0; i < objects.Length; i++)
            if (objects[i].IsAlive()) objects[i].StartMove(this, _cacheTrans[i]);
    }

    protected override void OnUpdateMove()
    {
        // Runs after the formation has been placed, so the members already see this step's places.
        foreach (var member in objects)
            if (member.IsAlive()) member.UpdateMove();
    }

    protected override void OnEndMove()
    {
        foreach (var member in objects)
            if (member.IsAlive()) member.EndMove();
        _spawnPoint?.Hide();
    }
}
