using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Drellix.Engine.Audio.Mixing;
using Raylib_cs;

namespace Drellix.Desktop.Sound;

/// <summary>Hands the mixer's sound to the device. Without a device the game goes on in silence.</summary>
public sealed unsafe class SoundOutput : IDisposable
{
    /// <summary>In samples: 21 ms.</summary>
    const int BufferSize = 1024;

    /// <summary>Milliseconds that the device has to close.</summary>
    const int LongestFarewell = 1000;

    /// <summary>The device's thread calls without saying for whom.</summary>
    static volatile Mixer? _mixer;

    readonly AudioStream _stream;

    public SoundOutput(Mixer mixer)
    {
        SilenceErrors();
        Raylib.InitAudioDevice();
        IsOpen = Raylib.IsAudioDeviceReady();
        if (!IsOpen) return;
        _mixer = mixer;
        Raylib.SetAudioStreamBufferSizeDefault(BufferSize);
        _stream = Raylib.LoadAudioStream(Sample.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, &Feed);
        Raylib.PlayAudioStream(_stream);
    }

    public bool IsOpen { get; }

    public void Dispose()
    {
        _mixer = null;
        if (!IsOpen) return;
        // Where the sound service of Linux has ended, the library waits for ever. What it leaves open ends with the program.
        if (OperatingSystem.IsLinux()) Task.Run(Close).Wait(LongestFarewell);
        else Close();
    }

    void Close()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Feed(void* buffer, uint frames)
    {
        var output = new Span<float>(buffer, (int)frames * 2);
        if (_mixer is { } mixer) mixer.Mix(output);
        else output.Clear();
    }

    /// <summary>Where no card is found, the sound library of Linux would write a page of its own messages.</summary>
    static void SilenceErrors()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library)) return;
        if (NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore()
    {
    }
}
