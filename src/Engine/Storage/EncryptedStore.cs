using System.Buffers;
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Drellix.Engine.Storage;

/// <summary>
/// Texts in UTF-8 by key in one encrypted file, read on first access. Saving hands a snapshot to a worker, in memory that serves again
/// for later ones. The newest complete copy serves the next start, and a damaged one is set aside. Without a sound copy all stay where they
/// are until the first save: the right key may still come. One that the system refuses to open is left alone: unless a newer one was read,
/// the first access then fails.
/// </summary>
public sealed class EncryptedStore(string path, StoreKey key) : IDisposable
{
    // The file: mark, number of the save, salt, nonce, tag, then the encrypted texts. The tag also covers the first two.
    const int NumberAt = 8, SaltAt = 16, NonceAt = 32, TagAt = 44, TextsAt = 60;
    const int SaltLength = NonceAt - SaltAt, TagLength = TextsAt - TagAt;
    const int Rounds = 10_000, CipherKeyLength = 32;

    readonly LogBook _log = Log.Book;
    readonly Dictionary<(string Password, string Salt), byte[]> _cipherKeys = [];
    readonly Lock _snapshots = new();
    Dictionary<string, ArrayBufferWriter<byte>>? _texts;
    Dictionary<string, ArrayBufferWriter<byte>> _olderTexts = [];
    byte[] _salt = RandomNumberGenerator.GetBytes(SaltLength);
    long _number;

    /// <summary>The last save, until a worker takes it, and the one that the worker writes.</summary>
    MemoryStream _waiting = new(), _writing = new();

    byte[] _file = [];

    /// <summary>Of the save that waits; 0 when none does.</summary>
    long _waitingNumber;

    /// <summary>Copies that could not be read and are still in the way of the next one.</summary>
    string[] _unreadable = [];

    Task _lastWrite = Task.CompletedTask;
    volatile bool _hasFailed;
    bool _isChanged;

    Dictionary<string, ArrayBufferWriter<byte>> Texts => _texts ??= Read();

    /// <summary>There was a state, but no copy of it can be read.</summary>
    public bool IsLost => Texts.Count == 0 && (_unreadable.Length > 0 || SafeFile.HasAside(path) || SafeFile.HasAside(SafeFile.PreviousOf(path)));

    /// <summary>The last save did not reach the disk, where the former state still stands.</summary>
    public bool HasFailed => _hasFailed;

    /// <summary>Empty when there is none.</summary>
    public string Get(string name) => TextOf(Texts, name);

    /// <summary>What the copy before the last one held; only until the first save.</summary>
    public string GetOlder(string name) => Texts.Count == 0 ? "" : TextOf(_olderTexts, name);

    public void Set(string name, ReadOnlySpan<byte> text)
    {
        if (!Texts.TryGetValue(name, out var kept)) Texts.Add(name, kept = new());
        else if (text.SequenceEqual(kept.WrittenSpan)) return;
        kept.ResetWrittenCount();
        kept.Write(text);
        _isChanged = true;
    }

    public void Delete(string name) => _isChanged |= Texts.Remove(name);

    /// <summary>Writes all texts. The caller goes on at once; <see cref="Flush"/> waits for the disk.</summary>
    public void Save()
    {
        var texts = Texts;
        _isChanged = false;
        _olderTexts = [];
        lock (_snapshots)
        {
            _waitingNumber = ++_number;
            _waiting.SetLength(0);
            Pack(texts, _waiting);
        }
        _lastWrite = _lastWrite.ContinueWith(_ => WriteNewest(), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
    }

    /// <summary>Writes all texts if one has changed since the last save, or if that did not reach the disk.</summary>
    public void SaveChanges()
    {
        if (_isChanged || _hasFailed) Save();
    }

    /// <summary>Ends when everything saved so far is on the disk, or could not get there.</summary>
    public Task WhenWritten() => _lastWrite;

    /// <summary>Waits until everything saved so far is on the disk; false when that failed and the former state still stands there.</summary>
    public bool Flush()
    {
        _lastWrite.Wait();
        return !_hasFailed;
    }

    /// <summary>Copies the file that was read, for whoever wants to mend what the game could not use.</summary>
    public string KeepAside()
    {
        Flush();
        return Path.GetFileName(SafeFile.CopyAside(SafeFile.CopiesOf(path).First()));
    }

    public void Dispose() => Flush();

    /// <summary>Of several saves that wait for the disk only the newest is worth writing; the others then find it done.</summary>
    void WriteNewest()
    {
        long number;
        lock (_snapshots)
        {
            if (_waitingNumber == 0) return;
            (number, _waitingNumber) = (_waitingNumber, 0);
            (_waiting, _writing) = (_writing, _waiting);
        }
        try
        {
            key.Keep();
            ClearTheWay();
            SafeFile.Write(path, Encrypt(_writing.GetBuffer().AsSpan(0, (int)_writing.Length), number));
            _hasFailed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or CryptographicException)
        {
            _hasFailed = true;
            _log.Write(LogLevel.Error, $"The game could not be saved: {error.Message}");
        }
    }

    Dictionary<string, ArrayBufferWriter<byte>> Read()
    {
        var copies = new List<(long Number, byte[] Salt, Dictionary<string, ArrayBufferWriter<byte>> Texts, string File)>();
        var unreadable = new List<string>();
        foreach (string copy in SafeFile.CopiesOf(path).ToArray())
        {
            try
            {
                var (number, salt, texts) = Decrypt(File.ReadAllBytes(copy));
                copies.Add((number, salt, texts, copy));
            }
            catch (Exception error) when (error is InvalidDataException or CryptographicException)
            {
                // A half-written new copy is what a stop in the middle of a save leaves behind.
                if (copy == SafeFile.NewOf(path))
                {
                    _log.Write(LogLevel.Warning, "The last save was cut off; the one before it serves.");
                    continue;
                }
                unreadable.Add(copy);
                _log.Write(LogLevel.Error, $"The saved state {Path.GetFileName(copy)} is damaged, or another key belongs to it: {error.Message}");
            }
            catch (Exception error) when (copy == SafeFile.PreviousOf(path) && copies.Count > 0 && error is IOException or UnauthorizedAccessException)
            {
                _log.Write(LogLevel.Warning, $"The copy before the last save cannot be opened and is not needed: {error.Message}");
            }
        }
        _unreadable = [.. unreadable];
        if (copies.Count == 0) return [];
        if (unreadable.Count > 0) _log.Write(LogLevel.Warning, "The last complete copy of the saved state serves instead.");
        ClearTheWay();
        copies.Sort(static (a, b) => b.Number.CompareTo(a.Number));
        if (copies.Count > 1) _olderTexts = copies[1].Texts;
        (_number, _salt, var newest, string file) = copies[0];
        if (file == SafeFile.NewOf(path)) SafeFile.UseNew(path);
        return newest;
    }

    void ClearTheWay()
    {
        foreach (string copy in _unreadable.Where(File.Exists))
            _log.Write(LogLevel.Warning, $"{Path.GetFileName(copy)} is set aside as {Path.GetFileName(SafeFile.SetAside(copy))}.");
        _unreadable = [];
    }

    static string TextOf(Dictionary<string, ArrayBufferWriter<byte>> texts, string name) =>
        texts.TryGetValue(name, out var text) ? Encoding.UTF8.GetString(text.WrittenSpan) : "";

    static void Pack(Dictionary<string, ArrayBufferWriter<byte>> texts, MemoryStream target)
    {
        using var writer = new BinaryWriter(target, Encoding.UTF8, leaveOpen: true);
        writer.Write(texts.Count);
        foreach (var (name, text) in texts)
        {
            writer.Write(name);
            writer.Write7BitEncodedInt(text.WrittenCount);
            writer.Write(text.WrittenSpan);
        }
    }

    static Dictionary<string, ArrayBufferWriter<byte>> Unpack(byte[] plain)
    {
        using var reader = new BinaryReader(new MemoryStream(plain), Encoding.UTF8);
        var texts = new Dictionary<string, ArrayBufferWriter<byte>>();
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            var text = new ArrayBufferWriter<byte>();
            texts.Add(reader.ReadString(), text);
            text.Write(reader.ReadBytes(reader.Read7BitEncodedInt()));
        }
        return texts;
    }

    /// <returns>The file, until the next call.</returns>
    ReadOnlySpan<byte> Encrypt(ReadOnlySpan<byte> plain, long number)
    {
        int length = TextsAt + plain.Length;
        if (_file.Length < length) _file = new byte[length + length / 4];
        var file = _file.AsSpan(0, length);
        Mark.CopyTo(file);
        BinaryPrimitives.WriteInt64LittleEndian(file[NumberAt..], number);
        _salt.CopyTo(file[SaltAt..]);
        RandomNumberGenerator.Fill(file[NonceAt..TagAt]);
        using var cipher = new AesGcm(CipherKeyOf(key.Passwords[0], _salt), TagLength);
        cipher.Encrypt(file[NonceAt..TagAt], plain, file[TextsAt..], file[TagAt..TextsAt], file[..SaltAt]);
        return file;
    }

    (long Number, byte[] Salt, Dictionary<string, ArrayBufferWriter<byte>> Texts) Decrypt(byte[] file)
    {
        if (file.Length < TextsAt || !file.AsSpan().StartsWith(Mark)) throw new InvalidDataException("it is no saved state, or was cut short.");
        byte[] salt = file[SaltAt..NonceAt], plain = new byte[file.Length - TextsAt];
        for (int i = 0; ; i++)
        {
            using var cipher = new AesGcm(CipherKeyOf(key.Passwords[i], salt), TagLength);
            try
            {
                cipher.Decrypt(file.AsSpan(NonceAt..TagAt), file.AsSpan(TextsAt), file.AsSpan(TagAt..TextsAt), plain, file.AsSpan(0, SaltAt));
                break;
            }
            catch (AuthenticationTagMismatchException) when (i + 1 < key.Passwords.Count)
            {
            }
        }
        return (BinaryPrimitives.ReadInt64LittleEndian(file.AsSpan(NumberAt)), salt, Unpack(plain));
    }

    static ReadOnlySpan<byte> Mark => "DRLXSAV1"u8;

    /// <summary>Made slowly on purpose, against guessing, so each is kept.</summary>
    byte[] CipherKeyOf(string password, byte[] salt)
    {
        var source = (password, Convert.ToHexString(salt));
        if (!_cipherKeys.TryGetValue(source, out byte[]? made))
            _cipherKeys[source] = made = Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, CipherKeyLength);
        return made;
    }
}
