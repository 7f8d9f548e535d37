/*
 * Keeps at most one model of a place below itself and replaces it when the place changes.
 */
namespace Drellix.Game.UI.Base;

/// <summary>The place to which a deployment leads.</summary>
public sealed class TripGoal : Component
{
    [Setting("In the order of the table of deployments.", Required = true)] SceneObject[] _places = [];
    [Setting("Shown while there is none.")] SceneObject? _none;

    /// <summary>
    /// _shown is the template and _place the copy made from it. Comparing templates lets a repeated
    /// Show keep the standing copy.
    /// </summary>
    SceneObject? _shown, _place;

    /// <param name="deployment">Its row; negative for none.</param>
    public void Show(int deployment)
    {
        var place = deployment < 0 ? _none : _places[Math.Min(deployment, _places.Length - 1)];
        if (place == _shown) return;
        _place?.Destroy();
        _shown = place;
        _place = place is null ? null : World.Content.Make(place, Transform);
    }
}
