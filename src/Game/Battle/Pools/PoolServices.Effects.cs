/*
 * Takes effects from their pool in two ways, which differ in who ends them. Those from SpawnEffect
 * go through TakeEffect and need no further call. Those from SpawnEffectManual stay out of the
 * pool until the caller hands them to DespawnEffectManual, so the caller has to keep the
 * transform.
 */
namespace Drellix.Game.Battle.Pools;

public static partial class PoolServices
{
    /// <summary>An effect that ends returns by itself.</summary>
    /// <param name="effectLocalScale">Takes the place of the template's own size.</param>
    public static Transform SpawnEffect(SceneObject template, Vector3 position, float effectLocalScale = 1) =>
        SpawnEffect(template, position, Quaternion.Identity, null, effectLocalScale);

    /// <summary>
    /// The null parent picks the overload that takes one; without it the call would resolve to this
    /// method again and never end.
    /// </summary>
    public static Transform SpawnEffect(SceneObject template, Vector3 position, Quaternion rot, float effectLocalScale = 1) =>
        SpawnEffect(template, position, rot, null, effectLocalScale);

    public static Transform SpawnEffect(SceneObject template, Vector3 position, Quaternion rot, Transform? parent, float effectLocalScale = 1) =>
        Effects.TakeEffect(template, position, rot, parent, effectLocalScale).Transform;

    public static Transform SpawnEffect(string template, Vector3 position, Quaternion rot, float effectLocalScale = 1) =>
        SpawnEffect(template, position, rot, null, effectLocalScale);

    public static Transform SpawnEffect(string template, Vector3 position, Quaternion rot, Transform? parent, float effectLocalScale = 1) =>
        Effects.TakeEffect(template, position, rot, parent, effectLocalScale).Transform;

    /// <summary>An effect that stays until <see cref="DespawnEffectManual"/>.</summary>
    public static Transform SpawnEffectManual(string template, Vector3 position, Quaternion rot, Transform? parent, float effectLocalScale = 1) =>
        Effects.Take(template, position, rot, parent, effectLocalScale).Transform;

    /// <summary>
    /// Returns the effect under the pool's own transform, since it may have been spawned under
    /// another parent.
    /// </summary>
    public static void DespawnEffectManual(Transform effectTrans, bool worldPositionStays = true) =>
        Effects.ReturnUnder(effectTrans.Object, Effects.Transform, worldPositionStays);
}
