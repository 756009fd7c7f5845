namespace Brindlemark.Desktop;

/// <summary>Makes the mixer's voices heard: one device, and a stream for each voice with its gain and pitch.</summary>
internal sealed class Speakers : IDisposable
{
    private readonly SDL_AudioDeviceID device;
    private readonly List<Playback> playing = [];

    private Speakers(SDL_AudioDeviceID device)
    {
        this.device = device;
        Audio.OnVoiceStarted += Start;
    }

    /// <summary>None where there is no device: the game is then played in silence.</summary>
    public static unsafe Speakers? Open()
    {
        // A thirtieth of a second at a time: soon enough for a press, and shorter ones wake a waiting shop too often.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "1536");
        var device = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)
            : 0;
        if (device != 0)
            return new(device);
        Log.Warning($"Speakers(Open): no sound device, going on in silence: {SDL_GetError()}");
        return null;
    }

    public void Pause() => SDL_PauseAudioDevice(device);

    public void Resume() => SDL_ResumeAudioDevice(device);

    public void Update() => playing.RemoveAll(playback => !playback.Update(device));

    public void Dispose()
    {
        Audio.OnVoiceStarted -= Start;
        playing.ForEach(playback => playback.End());
        SDL_CloseAudioDevice(device);
    }

    private void Start(Voice voice)
    {
        var playback = new Playback(voice, voice.Clip.GetParts().GetEnumerator());
        // What is ready need not wait until this frame is painted.
        if (playback.Update(device))
            playing.Add(playback);
    }

    /// <summary>Its clip is handed over part by part, a few seconds before they are heard.</summary>
    private sealed unsafe class Playback(Voice voice, IEnumerator<short[]> parts)
    {
        private const int PARTS_AT_ONCE = 8;
        private const int SAMPLES_AHEAD = 4 * SoundClip.SAMPLE_RATE;
        private const int FADE = SoundClip.SAMPLE_RATE / 50;

        private Task<short[][]> next = Ask(voice.Clip, parts);
        private SDL_AudioStream* stream;
        private short[][] before = [];
        private short[][] made = [];
        private int given; // of those made
        private bool isFading;

        private int Queued => SDL_GetAudioStreamQueued(stream) / sizeof(short);

        /// <summary>Returns whether there is more to play.</summary>
        public bool Update(SDL_AudioDeviceID device)
        {
            var isNew = stream is null;
            if (isNew && (voice.IsStopped || !next.IsCompleted))
                return !voice.IsStopped;
            if (isNew)
                Open();
            if (voice.IsStopped && !isFading)
                FadeOut();
            if (stream is null || !Feed())
            {
                End();
                return false;
            }
            SDL_SetAudioStreamGain(stream, voice.Gain);
            SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(voice.Source.Pitch, .05f, 8));
            if (isNew && !SDL_BindAudioStream(device, stream))
                End();
            return stream is not null;
        }

        public void End()
        {
            if (stream is not null)
                SDL_DestroyAudioStream(stream);
            stream = null;
        }

        private static Task<short[][]> Ask(SoundClip clip, IEnumerator<short[]> parts)
        {
            return clip.IsMade ? Task.FromResult(Next()) : Task.Run(Next);

            short[][] Next()
            {
                List<short[]> made = [];
                while (made.Count < PARTS_AT_ONCE && parts.MoveNext())
                    made.Add(parts.Current);
                return [.. made];
            }
        }

        private void Open()
        {
            var format = new SDL_AudioSpec
            {
                format = SDL_AudioFormat.SDL_AUDIO_S16LE, channels = 1, freq = SoundClip.SAMPLE_RATE,
            };
            stream = SDL_CreateAudioStream(&format, &format);
        }

        /// <summary>Returns whether anything is left to play.</summary>
        private bool Feed()
        {
            if (given == made.Length && next is { IsCompleted: true, Result: [_, ..] following })
                (before, made, given, next) = (made, following, 0, Ask(voice.Clip, parts));
            if (given < made.Length && Queued < SAMPLES_AHEAD)
                Give(made[given++]);
            if (given < made.Length || next is not { IsCompleted: true, Result: [] })
                return true;
            SDL_FlushAudioStream(stream);
            return Queued > 0;
        }

        /// <summary>Leaves a moment of what was to come, dying away: a sound cut off in mid-wave clicks.</summary>
        private void FadeOut()
        {
            short[] heard = [.. before.Concat(made[..given]).SelectMany(part => part)];
            SDL_LockAudioStream(stream);
            var queued = Queued;
            var rest = heard[^queued..^Math.Max(0, queued - FADE)];
            for (var i = 0; i < rest.Length; i++)
                rest[i] = (short)(rest[i] * (rest.Length - i) / rest.Length);
            SDL_ClearAudioStream(stream);
            Give(rest);
            SDL_UnlockAudioStream(stream);
            (made, given, next, isFading) = ([], 0, Task.FromResult<short[][]>([]), true);
        }

        private void Give(short[] samples)
        {
            fixed (short* first = samples)
                SDL_PutAudioStreamData(stream, (nint)first, samples.Length * sizeof(short));
        }
    }
}
