/*
 * Renders the game's effects, two murmurs and its music into WAV files, scaled by the gain of the
 * channel that plays them. A game is started first, because the gains are read while it is alive.
 * Write renders and checks the clips, and WriteFile lays out the bytes. The result is 1 if a
 * clip's length was wrong, otherwise 0.
 */
using System.Runtime.InteropServices;

namespace Brindlemark.Gallery;

/// <summary>Every sound and tune as a WAV file, as loud as a new player hears it.</summary>
internal static class SoundFiles
{
    private const string WORDS = "Have you got anything for a cough?";

    public static int WriteAll(string folder)
    {
        using var game = TestGame.Start();
        var failures = 0;
        Log.OnLine += (level, line) => (level == LogLevel.Error ? Console.Error : TextWriter.Null).WriteLine(line);
        Write("effects", SoundManager.EFFECTS_CHANNEL, SoundLibrary.Effects.Select(clip => (clip.Name, clip)));
        Write("effects", SoundManager.SPEECH_CHANNEL,
        [
            ("murmur, hers", SoundLibrary.Murmur(WORDS, isFemale: true)),
            ("murmur, his", SoundLibrary.Murmur(WORDS, isFemale: false)),
        ]);
        Write("music", SoundManager.MUSIC_CHANNEL, SoundLibrary.Music.Select(clip => (clip.Name, clip)));
        return failures == 0 ? 0 : 1;

        void Write(string kind, string channel, IEnumerable<(string Name, SoundClip Clip)> clips)
        {
            Directory.CreateDirectory(Path.Combine(folder, kind));
            var gain = Audio.GainOf(channel);
            // Only the rendering runs in parallel. The loop body stays on one thread, so the
            // failure count needs no lock, and the paths are printed in the clips' order.
            foreach (var (name, clip, samples) in clips.AsParallel().AsOrdered()
                .Select(sound => (sound.Name, sound.Clip, sound.Clip.GetSamples())))
            {
                var path = Path.Combine(folder, kind, $"{name}.wav");
                // A hundredth of a second either way is allowed; a clip further out counts as a
                // failure but is still written.
                if (Math.Abs(samples.Length - clip.Length * SoundClip.SAMPLE_RATE) > SoundClip.SAMPLE_RATE / 100)
                {
                    failures++;
                    Console.Error.WriteLine($"{name} failed: it is not as long as it says.");
                }
                WriteFile(path, Array.ConvertAll(samples, sample => (short)(sample * gain)));
                Console.WriteLine(path);
            }
        }
    }

    private static void WriteFile(string path, short[] samples)
    {
        // Bytes between the first size field and the samples: 4 + 4 + 4 + 16 + 4 + 4. With 1,000
        // samples, size is 2,000 and the field holds 2,036.
        const int HEADER = 36;
        var size = samples.Length * sizeof(short);
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(HEADER + size);
        file.Write("WAVEfmt "u8);
        // Length of the format fields that follow: 2 + 2 + 4 + 4 + 2 + 2 bytes.
        file.Write(16);
        file.Write((short)1); // plain samples
        file.Write((short)1); // one channel
        file.Write(SoundClip.SAMPLE_RATE);
        file.Write(SoundClip.SAMPLE_RATE * sizeof(short));
        file.Write((short)sizeof(short));
        file.Write((short)(8 * sizeof(short)));
        file.Write("data"u8);
        file.Write(size);
        file.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
