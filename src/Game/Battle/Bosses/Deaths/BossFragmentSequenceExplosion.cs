/*
 * Puts a row of bursting parts before the bursts of the base class, and an event after them. It
 * begins once the base has swapped the boss for its wreck.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>First its parts burst, one after the other, and then the boss itself.</summary>
public sealed class BossFragmentSequenceExplosion : BossSequenceExplodeListener
{
    [Setting(Required = true)] FragmentExplosion[] _fragmentExplosions = [];
    [Setting("Seconds from one part to the next.")] float _partDelay = 0.25f;
    [Setting("With each part.")] Calls _onPartExplosion = new();
    [Setting("Seconds from the last part to the end.")] float _delayInvoke = 1;
    [Setting] Calls _onEndExplosion = new();

    protected override IEnumerator<Wait> Burst()
    {
        foreach (var part in _fragmentExplosions)
        {
            part.Explode();
            _onPartExplosion.Run();
            yield return Wait.Seconds(_partDelay);
        }
        // The pause after the last part also comes before the first burst. Stepping by hand keeps
        // the end event behind all bursts and their delays.
        for (var bursts = base.Burst(); bursts.MoveNext();) yield return bursts.Current;
        yield return Wait.Seconds(_delayInvoke);
        _onEndExplosion.Run();
    }
}
