namespace Drellix.Game.Battle.Level;

/// <summary>Tall grass: whatever drives or walks through treads it down.</summary>
public sealed class GrassDissolveFilter : Component
{
    [Setting("Trodden grass, below whoever treads.")] SceneObject _dissolveFx;
    [Setting("Its size.")] float _scale = 1;

    protected override void OnTriggerEnter(Contact contact)
    {
        var walker = contact.Other.Object;
        if (walker.Layer is not (Layers.Player or Layers.Enemy) || walker.Transform.Find(_dissolveFx.Name) is not null) return;
        var trodden = World.Content.Make(_dissolveFx, walker.Transform)!;
        trodden.Name = _dissolveFx.Name;
        trodden.Transform.PlaceLocal(default, GameServices.RotIdentity);
        trodden.Transform.LocalScale = new Vector3(_scale);
    }
}
