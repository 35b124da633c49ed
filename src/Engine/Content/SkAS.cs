/*
 * Encrypts and decrypts by XOR with a key stream that AES makes from block numbers. Read decrypts
 * after reading from the base stream, and Write encrypts before writing; both use Apply, since the
 * same XOR does both. The key stream depends only on password, salt and position, so seeking needs
 * no extra work. The two work buffers belong to the instance, so reads and writes must not
 * overlap.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;

namespace VEM.Engine;

/// <summary>
/// A stream that encrypts and decrypts data. Every position has its own key byte, so any part can be read without the previous ones.
/// </summary>
public class SkAS : Stream
{
    const int BlockSize = 16;
    const int ChunkSize = 256 * BlockSize;
    const int KeyRounds = 100;

    readonly Stream baseStream;
    readonly Aes aes;
    readonly ICryptoTransform encryptor;
    readonly byte[] counters = new byte[ChunkSize];
    readonly byte[] keyBytes = new byte[ChunkSize];

    public SkAS(Stream baseStream, string password, byte[] salt)
    {
        this.baseStream = baseStream;
        aes = Aes.Create();
        aes.Mode = CipherMode.ECB;
        // AES encrypts only whole blocks of counters, never the data, so data of any length needs
        // no padding.
        aes.Padding = PaddingMode.None;
        aes.Key = DeriveKey(password, salt);
        encryptor = aes.CreateEncryptor();
    }

    /// <summary>Whether disposing of this stream also disposes of the underlying one.</summary>
    public bool AutoDisposeBaseStream { get; set; } = true;

    public override bool CanRead => baseStream.CanRead;
    public override bool CanSeek => baseStream.CanSeek;
    public override bool CanWrite => baseStream.CanWrite;
    public override long Length => baseStream.Length;

    public override long Position
    {
        get => baseStream.Position;
        set => baseStream.Position = value;
    }

    public override void Flush() => baseStream.Flush();

    public override long Seek(long offset, SeekOrigin origin) => baseStream.Seek(offset, origin);

    public override void SetLength(long value) => baseStream.SetLength(value);

    public override int Read(byte[] buffer, int offset, int count) => Read(buffer.AsSpan(offset, count));

    public override int Read(Span<byte> buffer)
    {
        // Taken before the read, which moves it. Only the bytes that really arrived are decrypted.
        long position = baseStream.Position;
        int count = baseStream.Read(buffer);
        Apply(buffer[..count], position);
        return count;
    }

    /// <summary>Encrypts the bytes and writes them. This changes the caller's buffer.</summary>
    public override void Write(byte[] buffer, int offset, int count)
    {
        Apply(buffer.AsSpan(offset, count), baseStream.Position);
        baseStream.Write(buffer, offset, count);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            encryptor.Dispose();
            aes.Dispose();
            if (AutoDisposeBaseStream)
                baseStream.Dispose();
        }
        base.Dispose(disposing);
    }

    /// <summary>PBKDF1 with SHA-1, as the format of the content requires.</summary>
    static byte[] DeriveKey(string password, byte[] salt)
    {
        // This is the first of the 100 rounds, so the loop adds 99. The key is the first 16 of the
        // hash's 20 bytes.
        byte[] hash = SHA1.HashData([.. Encoding.UTF8.GetBytes(password), .. salt]);
        for (int i = 1; i < KeyRounds; i++)
            hash = SHA1.HashData(hash);
        return hash[..BlockSize];
    }

    void Apply(Span<byte> data, long position)
    {
        // Position 30 with 10 bytes: 14 key bytes are skipped, and (14 + 10 + 15) / 16 = 2 blocks
        // get the counters 2 and 3. After a full chunk, the position is a multiple of 16, so only
        // the first chunk can skip bytes.
        while (!data.IsEmpty)
        {
            int skipped = (int)(position % BlockSize);
            int count = Math.Min(data.Length, ChunkSize - skipped);
            int blocks = (skipped + count + BlockSize - 1) / BlockSize;
            // Block numbers start at 1 and fill the lower 8 bytes of each block. The upper 8 stay
            // zero from the array's creation.
            for (int i = 0; i < blocks; i++)
                BinaryPrimitives.WriteInt64LittleEndian(counters.AsSpan(i * BlockSize), position / BlockSize + i + 1);
            encryptor.TransformBlock(counters, 0, blocks * BlockSize, keyBytes, 0);
            Xor(data[..count], keyBytes.AsSpan(skipped, count));
            data = data[count..];
            position += count;
        }
    }

    static void Xor(Span<byte> data, ReadOnlySpan<byte> key)
    {
        int i = 0;
        // Whole vectors first; the second loop handles the remaining bytes, or all of them if the
        // data is shorter than a vector.
        for (; i + Vector<byte>.Count <= data.Length; i += Vector<byte>.Count)
            (new Vector<byte>(data[i..]) ^ new Vector<byte>(key[i..])).CopyTo(data[i..]);
        for (; i < data.Length; i++)
            data[i] ^= key[i];
    }
}
