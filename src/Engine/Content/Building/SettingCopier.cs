/*
 * Keeps one copier for each class, which creates instances and carries settings from one to
 * another. Make counts its uses; past the limit, Make and Copy each replace reflection with a
 * method emitted as IL. Both ways must give the same result, so a change to the loop in Copy has
 * to be repeated in CompileCopy.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Content.Building;

/// <summary>
/// Makes things of one class and copies their settings. The first few go through reflection; what is copied often is worth
/// compiling.
/// </summary>
sealed class SettingCopier
{
    /// <summary>
    /// The ninth Make compiles but still returns an instance made by reflection; the tenth is the
    /// first to use the compiled method.
    /// </summary>
    const int FewUses = 8;

    static readonly ConcurrentDictionary<Type, SettingCopier> _copiers = new();

    readonly Type _type;
    readonly Setting[] _settings;
    Func<object>? _make;
    Action<object, object, TreeCopy>? _copy;
    int _uses;

    SettingCopier(Type type)
    {
        _type = type;
        _settings = [.. SettingSheet.Of(type).All.Where(setting => setting.CanCopy)];
    }

    public static SettingCopier Of(Type type) => _copiers.GetOrAdd(type, static each => new SettingCopier(each));

    public object Make()
    {
        if (_make is not null) return _make();
        // Value types stay with the Activator, since they need not have a constructor for Newobj
        // to call.
        if (++_uses > FewUses && !_type.IsValueType) _make = CompileMake();
        return Activator.CreateInstance(_type, nonPublic: true)!;
    }

    public void Copy(object from, object to, TreeCopy copy)
    {
        if (_settings.Length == 0) return;
        if (_copy is null && _uses > FewUses) _copy = CompileCopy();
        if (_copy is not null) _copy(from, to, copy);
        else
            foreach (var setting in _settings) setting.Set(to, setting.IsPlain ? setting.Get(from) : copy.Value(setting.Get(from)));
    }

    Func<object>? CompileMake()
    {
        // Null leaves _make empty, so Make goes on with the Activator.
        if (_type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is not { } constructor) return null;
        var method = new DynamicMethod("Make", typeof(object), [], typeof(SettingCopier).Module, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Newobj, constructor);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object>>();
    }

    Action<object, object, TreeCopy> CompileCopy()
    {
        var method = new DynamicMethod("Copy", typeof(void), [typeof(object), typeof(object), typeof(TreeCopy)],
            typeof(SettingCopier).Module, skipVisibility: true);
        var code = method.GetILGenerator();
        // Unbox yields a pointer into the box, so the writes reach the caller's object; Unbox_Any
        // would fill a copy that is then lost.
        var (open, local) = _type.IsValueType ? (OpCodes.Unbox, _type.MakeByRefType()) : (OpCodes.Castclass, _type);
        var (from, to) = (code.DeclareLocal(local), code.DeclareLocal(local));
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(open, _type);
        code.Emit(OpCodes.Stloc, from);
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(open, _type);
        code.Emit(OpCodes.Stloc, to);
        foreach (var setting in _settings)
        {
            // The order on the stack is fixed: the target lies under the value for the final
            // store, and the TreeCopy between them serves as the instance for the call of Value.
            code.Emit(OpCodes.Ldloc, to);
            if (!setting.IsPlain) code.Emit(OpCodes.Ldarg_2);
            code.Emit(OpCodes.Ldloc, from);
            if (setting.Member is FieldInfo read) code.Emit(OpCodes.Ldfld, read);
            else code.Emit(_type.IsValueType ? OpCodes.Call : OpCodes.Callvirt, ((PropertyInfo)setting.Member).GetMethod!);
            if (!setting.IsPlain)
            {
                // Value takes and returns object, so structs are boxed on the way in; Unbox_Any
                // unboxes them again and acts as a cast for classes.
                if (setting.Type.IsValueType) code.Emit(OpCodes.Box, setting.Type);
                code.Emit(OpCodes.Call, typeof(TreeCopy).GetMethod(nameof(TreeCopy.Value))!);
                code.Emit(OpCodes.Unbox_Any, setting.Type);
            }
            if (setting.Member is FieldInfo write) code.Emit(OpCodes.Stfld, write);
            else code.Emit(_type.IsValueType ? OpCodes.Call : OpCodes.Callvirt, ((PropertyInfo)setting.Member).SetMethod!);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, object, TreeCopy>>();
    }
}
