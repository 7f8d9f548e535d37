namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves the children of a bullet that splits into place before they fly.</summary>
[Partner]
public abstract class APreShotTransition : Component
{
    [Setting("Children fly from where it left them, the way they look then.")] public bool useTransitionPosition;

    /// <param name="callback">Called once, when the children may fly.</param>
    public abstract void ShowTransition(IReadOnlyList<VlyBullet> bullets, Action callback);

    /// <summary>Shows the children, and lets those fly that are still there then.</summary>
    /// <param name="letFly">Gets each child with its number.</param>
    public void Show(IReadOnlyList<VlyBullet> bullets, Action<VlyBullet, int> letFly)
    {
        var children = Hold(bullets);
        ShowTransition(bullets, () =>
        {
            for (int i = 0; i < children.Length; i++)
                if (children[i].Value is { IsActive: true } child) letFly(child, i);
        });
    }

    /// <summary>Who ends meanwhile, and flies anew for somebody else, is no longer moved.</summary>
    protected static Held<VlyBullet>[] Hold(IReadOnlyList<VlyBullet> bullets)
    {
        var held = new Held<VlyBullet>[bullets.Count];
        for (int i = 0; i < held.Length; i++) held[i] = new Held<VlyBullet>(bullets[i]);
        return held;
    }

    /// <summary>They ride on nothing any more.</summary>
    protected static void LetGo(Held<VlyBullet>[] bullets)
    {
        foreach (var held in bullets)
            if (held.Value is { IsActive: true } bullet) bullet.Transform.SetParent(PoolServices.BulletPoolTransform);
    }
}
