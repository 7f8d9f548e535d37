/*
 * Hangs a particle effect on each player or enemy that enters, and stops it when that walker
 * leaves. The effect stays attached to the walker, and a later entry finds it by name and plays it
 * again instead of making another.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Tall grass: whatever drives or walks through treads it down.</summary>
public sealed class GrassDissolveFilter : Component
{
    [Setting("Trodden grass, below whoever treads.")] SceneObject _dissolveFx;
    [Setting("Its size.")] float _scale = 1;

    /// <summary>One effect a walker, however often he comes.</summary>
    protected override void OnTriggerEnter(Contact contact)
    {
        var walker = contact.Other.Object;
        if (walker.Layer is not (Layers.Player or Layers.Enemy)) return;
        if (TroddenBelow(walker) is { } known) known.Play();
        else
        {
            var trodden = World.Content.Make(_dissolveFx, walker.Transform)!;
            // TroddenBelow searches by this name; without it, the copy might not be found again,
            // and each entry would add one more.
            trodden.Name = _dissolveFx.Name;
            trodden.Transform.PlaceLocal(default, GameServices.RotIdentity);
            trodden.Transform.LocalScale = new Vector3(_scale);
        }
    }

    protected override void OnTriggerExit(Contact contact) => TroddenBelow(contact.Other.Object)?.Stop();

    Particles? TroddenBelow(SceneObject walker) => walker.Transform.Find(_dissolveFx.Name)?.Object.Get<Particles>();
}
