namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Fires what is no gun with an animation of its own: rockets, bombs, several guns in turns. Each shot waits for the trigger, each volley
/// also for <see cref="MayBegin"/>; after the last one the action ends. An heir says in <see cref="Fire"/> what one shot is.
/// </summary>
public abstract class AVolleyAction : ARoutineAction
{
    /// <summary>Shots of a volley.</summary>
    protected abstract int Shots { get; }

    /// <summary>Seconds from one shot to the next.</summary>
    protected abstract float Delay { get; }

    /// <summary>Below 0 until somebody ends it.</summary>
    protected virtual int Volleys => 1;

    /// <summary>Seconds before the first shot.</summary>
    protected virtual float FirstAfter => 0;

    /// <summary>Asked before each volley, again and again until it is so.</summary>
    protected virtual bool MayBegin() => true;

    /// <param name="shot">Its place in the volley, counted from 0.</param>
    protected abstract void Fire(int shot);

    /// <param name="volleys">Those that are over.</param>
    /// <returns>Seconds until the next one.</returns>
    protected virtual float RestAfter(int volleys) => Delay;

    protected sealed override IEnumerator<Wait> Work()
    {
        for (int volley = 0; volley != Volleys; volley++)
        {
            yield return Wait.StepSeconds(volley > 0 ? RestAfter(volley) : FirstAfter);
            while (!MayBegin()) yield return Wait.Step;
            for (int shot = 0; shot < Shots; shot++)
            {
                if (shot > 0) yield return Wait.StepSeconds(Delay);
                while (!IsTriggered) yield return Wait.Step;
                Fire(shot);
            }
        }
    }
}
