using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Drellix.Engine.Storage;

/// <summary>
/// Texts by key in one encrypted file, read on first access. Saving hands a snapshot to a worker; the newest complete
/// copy serves the next start, and a damaged one is set aside.
/// </summary>
public sealed class EncryptedStore : IDisposable
{
    const int SaltLength = 16, NonceLength = 12, TagLength = 16, HeaderLength = 8 + 8 + SaltLength + NonceLength + TagLength;
    const int Rounds = 10_000;
    static readonly byte[] _mark = "DRLXSAV1"u8.ToArray();

    readonly string _path, _password;
    readonly Lock _writing = new();
    Dictionary<string, string>? _texts;
    byte[] _salt = [], _key = [];
    long _generation;
    Task _lastWrite = Task.CompletedTask;

    /// <param name="password">From the build's settings or the player's own key file; never logged.</param>
    public EncryptedStore(string path, string password) => (_path, _password) = (path, password);

    Dictionary<string, string> Texts => _texts ??= Read();

    public string Get(string key, string otherwise = "") => Texts.GetValueOrDefault(key, otherwise);

    public void Set(string key, string text) => Texts[key] = text;

    public void Delete(string key) => Texts.Remove(key);

    /// <summary>Writes all texts. The caller goes on at once; <see cref="Flush"/> waits for the disk.</summary>
    public Task Save()
    {
        var snapshot = Texts.ToArray();
        long generation = ++_generation;
        return _lastWrite = _lastWrite.ContinueWith(_ => Write(snapshot, generation), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
    }

    /// <summary>Until everything saved so far is on the disk; false when that failed.</summary>
    public bool Flush()
    {
        _lastWrite.Wait();
        return !HasFailed;
    }

    /// <summary>The last write did not reach the disk; the former state is still there.</summary>
    public bool HasFailed { get; private set; }

    public void Dispose() => Flush();

    void Write(KeyValuePair<string, string>[] texts, long generation)
    {
        // Of several saves that wait for the disk only the newest is worth writing.
        if (generation < Volatile.Read(ref _generation)) return;
        lock (_writing)
        {
            try
            {
                SafeFile.Write(_path, Encrypt(texts, generation));
                HasFailed = false;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                HasFailed = true;
                Log.Error($"The game could not be saved: {error.Message}");
            }
        }
    }

    Dictionary<string, string> Read()
    {
        Dictionary<string, string>? newest = null;
        foreach (string copy in SafeFile.CopiesOf(_path).ToArray())
        {
            try
            {
                var texts = Decrypt(File.ReadAllBytes(copy), out long generation);
                if (newest is not null && generation <= _generation) continue;
                (newest, _generation) = (texts, generation);
            }
            catch (Exception error) when (error is InvalidDataException or CryptographicException or IOException)
            {
                // A half-written new copy is what a stop in the middle of a save leaves behind.
                if (copy == SafeFile.NewOf(_path)) continue;
                Log.Error($"A saved game is damaged and was set aside as {Path.GetFileName(SafeFile.SetAside(copy))}: {error.Message}");
            }
        }
        if (newest is not null && !File.Exists(_path)) Log.Warning("The game starts from the last complete copy of the saved state.");
        return newest ?? [];
    }

    byte[] Encrypt(KeyValuePair<string, string>[] texts, long generation)
    {
        var plain = new MemoryStream();
        using (var writer = new BinaryWriter(plain, Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(texts.Length);
            foreach (var (key, text) in texts)
            {
                writer.Write(key);
                writer.Write(text);
            }
        }
        if (_key.Length == 0) UseSalt(RandomNumberGenerator.GetBytes(SaltLength));

        byte[] file = new byte[HeaderLength + plain.Length];
        _mark.CopyTo(file, 0);
        BinaryPrimitives.WriteInt64LittleEndian(file.AsSpan(8), generation);
        _salt.CopyTo(file, 16);
        var nonce = file.AsSpan(16 + SaltLength, NonceLength);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(_key, TagLength);
        cipher.Encrypt(nonce, plain.GetBuffer().AsSpan(0, (int)plain.Length), file.AsSpan(HeaderLength),
            file.AsSpan(HeaderLength - TagLength, TagLength), file.AsSpan(0, 16));
        return file;
    }

    Dictionary<string, string> Decrypt(byte[] file, out long generation)
    {
        if (file.Length < HeaderLength || !file.AsSpan(0, 8).SequenceEqual(_mark)) throw new InvalidDataException("it is no saved game or was cut short.");
        generation = BinaryPrimitives.ReadInt64LittleEndian(file.AsSpan(8));
        UseSalt(file.AsSpan(16, SaltLength).ToArray());
        byte[] plain = new byte[file.Length - HeaderLength];
        using var cipher = new AesGcm(_key, TagLength);
        cipher.Decrypt(file.AsSpan(16 + SaltLength, NonceLength), file.AsSpan(HeaderLength), file.AsSpan(HeaderLength - TagLength, TagLength), plain, file.AsSpan(0, 16));

        using var reader = new BinaryReader(new MemoryStream(plain), Encoding.UTF8);
        var texts = new Dictionary<string, string>();
        for (int left = reader.ReadInt32(); left > 0; left--) texts.Add(reader.ReadString(), reader.ReadString());
        return texts;
    }

    /// <summary>Making the key from the password takes some milliseconds, so it is kept for as long as the salt is the same.</summary>
    void UseSalt(byte[] salt)
    {
        if (salt.AsSpan().SequenceEqual(_salt)) return;
        _salt = salt;
        _key = Rfc2898DeriveBytes.Pbkdf2(_password, salt, Rounds, HashAlgorithmName.SHA256, 32);
    }
}
